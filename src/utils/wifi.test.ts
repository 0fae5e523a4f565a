import { Platform } from 'react-native';
import { feedback } from '@/platform/feedback';
import { permissions, type PermissionStatus } from '@/platform/permissions';
import { openSystemSettings } from '@/platform/systemSettings';
import { wifi } from '@/platform/wifi';
import { checkIOSLocationPermissions, connectToNetwork, getWifiSSID, getWifiSSIDWithoutAlert } from './wifi';

jest.mock('@/platform/feedback', () => ({ feedback: { alert: jest.fn() } }));
jest.mock('@/platform/permissions', () => ({ permissions: { check: jest.fn() } }));
jest.mock('@/platform/systemSettings', () => ({ openSystemSettings: jest.fn() }));
jest.mock('@/platform/wifi', () => ({
  wifi: { currentName: jest.fn(), join: jest.fn(), joinByPrefix: jest.fn() },
}));

const failure = (code: string) => Object.assign(new Error(code), { code });
const { currentName, join, joinByPrefix } = jest.mocked(wifi);

beforeEach(() => jest.clearAllMocks());

test.each([
  ['connected', true, () => Promise.resolve('THERMOSTAT_12AB')],
  ['notConnected', false, () => Promise.resolve('thermostat_12ab')],
  ['locationServicesOff', false, () => Promise.reject(failure('locationServicesOff'))],
])('the network check says %s', async (status, onAccessPoint, read) => {
  currentName.mockImplementation(read);
  expect(await getWifiSSIDWithoutAlert()).toEqual({ status });
  expect(feedback.alert).not.toHaveBeenCalled();

  expect(await getWifiSSID()).toBe(onAccessPoint);
  expect(feedback.alert).toHaveBeenCalledTimes(onAccessPoint ? 0 : 1);
});

test('the alert gives the password and opens the Wi-Fi settings', async () => {
  currentName.mockResolvedValue('Home');
  await getWifiSSID();
  const [, message, buttons] = jest.mocked(feedback.alert).mock.lastCall ?? [];
  expect(message).toContain('enter 000000000 as the password');
  buttons?.[1]?.onPress?.();
  expect(openSystemSettings).toHaveBeenCalledWith('wifi');
});

describe('joining the access point', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => {
    jest.useRealTimers();
    jest.restoreAllMocks();
  });

  test.each([
    [undefined, 'success'],
    ['userDenied', 'userDenied'],
    ['didNotFindNetwork', 'unableToConnect'],
  ])('Android tries once: %s gives %s', async (code, status) => {
    jest.replaceProperty(Platform, 'OS', 'android');
    join.mockImplementation(async () => {
      if (code) throw failure(code);
    });
    expect(await connectToNetwork(0, 'THERMOSTAT_12AB')).toEqual({ status });
    expect(join).toHaveBeenCalledWith('THERMOSTAT_12AB', '000000000');
  });

  test('iOS tries again until the time is over', async () => {
    joinByPrefix.mockRejectedValue(failure('unableToConnect'));
    const start = Date.now();
    const result = connectToNetwork();
    await jest.runAllTimersAsync();
    expect(await result).toEqual({ status: 'unableToConnect' });
    expect(Date.now() - start).toBe(30_500);

    joinByPrefix.mockClear();
    expect(await connectToNetwork(0)).toEqual({ status: 'unableToConnect' });
    expect(joinByPrefix).not.toHaveBeenCalled();
  });

  test('iOS ends at once on any other answer', async () => {
    joinByPrefix.mockRejectedValueOnce(failure('invalidSSIDPrefix'));
    expect(await connectToNetwork()).toEqual({ status: 'unableToConnect' });
    joinByPrefix.mockResolvedValueOnce();
    expect(await connectToNetwork()).toEqual({ status: 'success' });
  });
});

test.each<[PermissionStatus, string | null, string, string[]]>([
  ['unavailable', null, 'locationServicesOff', ['locationServicesOff']],
  ['blocked', null, 'locationAccessNotAllowed', []],
  ['blocked', 'false', 'locationAccessNotAllowed', ['locationAccessNotAllowed']],
  ['denied', 'false', 'permissionsGranted', []],
])('a location permission that is %s (flag %s) gives %s', async (permission, flag, status, alerts) => {
  jest.mocked(permissions.check).mockResolvedValue(permission);
  const onAlert = jest.fn();
  expect(await checkIOSLocationPermissions(onAlert, flag)).toEqual({ status });
  expect(onAlert.mock.calls.flat()).toEqual(alerts);
});
