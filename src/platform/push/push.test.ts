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
      clearAll: jest.fn(),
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

test('push is on with the permission only, and who signs out leaves neither it nor notices behind', async () => {
  push.start({ externalId: 'owner', onOpened: jest.fn() });
  await permit(false);
  expect(optIn).not.toHaveBeenCalled();
  await permit(true);
  expect(optIn).toHaveBeenCalledTimes(1);
  expect(OneSignal.Notifications.clearAll).not.toHaveBeenCalled();
  push.disablePush(true);
  expect(OneSignal.Notifications.clearAll).toHaveBeenCalledTimes(1);
  await permit(true);
  expect(optIn).toHaveBeenCalledTimes(1);
});
