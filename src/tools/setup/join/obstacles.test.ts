import { Platform } from 'react-native';
import { keyValue } from '@/platform/keyValue';
import { permissions, type PermissionStatus } from '@/platform/permissions';
import { wifi } from '@/platform/wifi';
import { getWifiScanResults } from '../../local/thermostat';
import { findObstacle, isLocalNetworkInQuestion } from './obstacles';

jest.mock('@/platform/permissions', () => ({ permissions: { check: jest.fn(), request: jest.fn() } }));
jest.mock('@/platform/wifi', () => ({ wifi: { currentName: jest.fn(), isEnabled: jest.fn() } }));
jest.mock('../../local/thermostat', () => ({
  ...jest.requireActual<object>('../../local/thermostat'),
  getWifiScanResults: jest.fn(),
}));

const joined = () => Promise.resolve('THERMOSTAT_4F2A');
const home = () => Promise.resolve('Home');
const withoutLocation = () => Promise.reject(Object.assign(new Error(), { code: 'locationServicesOff' }));

test.each([
  [false, 'granted', joined, 'wifiServicesOff'],
  [true, 'blocked', joined, 'locationAccessNotAllowed'],
  [true, 'granted', withoutLocation, 'locationServicesOff'],
  [true, 'granted', home, 'failedToScan'],
  [true, 'granted', joined, undefined],
] as const)('Android, Wi-Fi %p, location %p: %#', async (isEnabled, permission, name, obstacle) => {
  jest.replaceProperty(Platform, 'OS', 'android');
  jest.mocked(wifi.isEnabled).mockResolvedValue(isEnabled);
  jest.mocked(permissions.request).mockResolvedValue(permission);
  jest.mocked(wifi.currentName).mockImplementation(name);
  expect(await findObstacle()).toBe(obstacle);
});

test('iOS forgives a blocked location once, since it asks by itself', async () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  jest.mocked(wifi.currentName).mockImplementation(joined);
  const withPermission = (status: PermissionStatus) => {
    jest.mocked(permissions.check).mockResolvedValue(status);
    return findObstacle();
  };
  expect(await withPermission('unavailable')).toBe('locationAccessNotAllowed');
  expect(await withPermission('blocked')).toBeUndefined();
  expect(await withPermission('blocked')).toBe('locationAccessNotAllowed');
  expect(await withPermission('granted')).toBeUndefined();
});

test('iOS is given time for its question from the first failed request on', async () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  await keyValue.remove('IOS_LOCAL_NETWORK_CHECK_ASYNC_STORAGE_KEY');
  const scan = jest.mocked(getWifiScanResults);
  scan.mockResolvedValue({ status: 200, json: () => [] });
  expect(await isLocalNetworkInQuestion()).toBe(false);
  scan.mockRejectedValueOnce(new Error('Network request failed'));
  expect(await isLocalNetworkInQuestion()).toBe(true);
  expect(await isLocalNetworkInQuestion()).toBe(true);
  expect(scan).toHaveBeenCalledTimes(2);
});

test('a full iPhone joins the thermostat all the same', async () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  jest.spyOn(keyValue, 'set').mockRejectedValue(new Error('No space left on device'));
  jest.mocked(permissions.check).mockResolvedValue('granted');
  jest.mocked(wifi.currentName).mockImplementation(joined);
  expect(await findObstacle()).toBeUndefined();
  jest.mocked(getWifiScanResults).mockRejectedValueOnce(new Error('Network request failed'));
  expect(await isLocalNetworkInQuestion()).toBe(true);
});
