import * as Location from 'expo-location';
import { Alert } from 'react-native';
import { permissions } from '.';

jest.mock('expo-location', () => ({
  PermissionStatus: { UNDETERMINED: 'undetermined' },
  hasServicesEnabledAsync: jest.fn(async () => true),
  getForegroundPermissionsAsync: jest.fn(),
  requestForegroundPermissionsAsync: jest.fn(),
}));

const rationale = { title: 'Why', message: 'Because', buttonPositive: 'ALLOW', buttonNegative: 'DENY' };
const never = { status: 'undetermined', granted: false, canAskAgain: true };
const refused = { status: 'denied', granted: false, canAskAgain: true };
const blocked = { status: 'denied', granted: false, canAskAgain: false };
const rough = { status: 'granted', granted: true, canAskAgain: true, android: { accuracy: 'coarse' } };
const precise = { status: 'granted', granted: true, canAskAgain: true, android: { accuracy: 'fine' } };

const { getForegroundPermissionsAsync: read, requestForegroundPermissionsAsync: ask } = jest.mocked(Location);
const alert = jest.spyOn(Alert, 'alert');

beforeEach(() => jest.clearAllMocks());

test.each([
  ['never asked', never, undefined, precise, 'granted'],
  ['never asked, allows the rough position', never, undefined, rough, 'limited'],
  ['refused once, hears why and allows', refused, 'ALLOW', precise, 'granted'],
  ['refused once, hears why and refuses', refused, 'DENY', undefined, 'denied'],
  ['allowed the rough position, hears why and allows', rough, 'ALLOW', precise, 'granted'],
  ['blocked the question', blocked, undefined, blocked, 'blocked'],
  ['was taken for one who blocks and allows', blocked, undefined, precise, 'granted'],
])('a user who %s', async (_case, before, pressed, after, status) => {
  read.mockResolvedValue(before as Location.LocationPermissionResponse);
  ask.mockResolvedValue(after as Location.LocationPermissionResponse);
  alert.mockImplementation((_title, _message, buttons) => {
    buttons?.find(({ text }) => text === pressed)?.onPress?.();
  });
  expect(await permissions.request('location', rationale)).toBe(status);
  expect(alert).toHaveBeenCalledTimes(pressed ? 1 : 0);
  expect(ask).toHaveBeenCalledTimes(after ? 1 : 0);
});
