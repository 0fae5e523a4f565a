import { Platform } from 'react-native';
import { permissions } from '../permissions';
import { wifi } from '.';

const mockCalls: string[] = [];
let mockName: string | null = null;

jest.mock('expo', () => ({
  requireNativeModule: () => ({
    currentName: async () => {
      mockCalls.push('name');
      return mockName;
    },
    hold: async (isHeld: boolean) => void mockCalls.push(isHeld ? 'hold' : 'let go'),
    joinByPrefix: async () => 'accepted',
  }),
}));
jest.mock('../permissions', () => ({ permissions: { check: jest.fn(), request: jest.fn() } }));

beforeEach(() => {
  mockCalls.length = 0;
  mockName = null;
});
afterEach(() => jest.restoreAllMocks());

test('iOS is asked for the name of the network once the user has answered about the position', async () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  jest.mocked(permissions.check).mockResolvedValue('denied');
  jest.mocked(permissions.request).mockImplementation(async () => {
    await new Promise((resolve) => setTimeout(resolve, 20));
    mockCalls.push('answer');
    mockName = 'THERMOSTAT_12AB';
    return 'granted';
  });
  expect(await wifi.currentName()).toBe('THERMOSTAT_12AB');
  expect(mockCalls).toEqual(['answer', 'name']);
});

test.each([
  ['unavailable', 'locationServicesOff'],
  ['limited', 'locationPermissionDenied'],
  ['granted', 'couldNotDetectSSID'],
] as const)('a name withheld while the position is %s fails with %s', async (status, code) => {
  jest.mocked(permissions.check).mockResolvedValue(status);
  await expect(wifi.currentName()).rejects.toMatchObject({ code });
});

test('a joined network counts once the phone is on it', async () => {
  mockName = 'Home';
  await expect(wifi.joinByPrefix('THERMOSTAT', '1')).rejects.toMatchObject({ code: 'unableToConnect' });
  mockName = 'THERMOSTAT_12AB';
  await wifi.joinByPrefix('THERMOSTAT', '1');
});

test('Android lets the Wi-Fi go after the last of several requests, also after a failed one', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  let fail = () => {};
  const first = wifi.withoutInternet(() => new Promise((_resolve, reject) => (fail = () => reject(Error()))));
  await wifi.withoutInternet(async () => undefined);
  expect(mockCalls).toEqual(['hold', 'hold']);
  fail();
  await expect(first).rejects.toThrow();
  expect(mockCalls).toEqual(['hold', 'hold', 'let go']);
});
