import { OneSignal } from 'react-native-onesignal';
import { push } from '.';

let mockPermitted = false;
let mockAnswer: () => void = () => undefined;

jest.mock('react-native-onesignal', () => ({
  LogLevel: {},
  OneSignal: {
    Debug: { setLogLevel: jest.fn(), setAlertLevel: jest.fn() },
    setConsentRequired: jest.fn(),
    initialize: jest.fn(),
    login: jest.fn(),
    Notifications: {
      addEventListener: (event: string, listener: () => void) => {
        if (event === 'permissionChange') mockAnswer = listener;
      },
      requestPermission: jest.fn(),
      getPermissionAsync: async () => mockPermitted,
    },
    User: { pushSubscription: { optIn: jest.fn(), optOut: jest.fn() } },
  },
}));

const { optIn } = OneSignal.User.pushSubscription;
const permit = async (permitted: boolean) => {
  mockPermitted = permitted;
  mockAnswer();
  await new Promise(setImmediate);
};

test('push is switched on with the permission only, and never for somebody who has signed out', async () => {
  push.start({ externalId: 'owner', onOpened: jest.fn() });
  await permit(false);
  expect(optIn).not.toHaveBeenCalled();
  await permit(true);
  expect(optIn).toHaveBeenCalledTimes(1);
  push.disablePush(true);
  await permit(true);
  expect(optIn).toHaveBeenCalledTimes(1);
});
