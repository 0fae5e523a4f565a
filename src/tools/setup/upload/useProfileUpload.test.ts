import { act, renderHook } from '@testing-library/react-native';
import { DatamapDefaults } from '@/datamap';
import { buildSettings } from '@/platform/settings';
import { prepareOfflineDB } from '@/profiles/offline/database';
import { startThermostat, type Thermostat } from '../../../../dev/thermostat';
import { setThermostatProperties } from '../../local/thermostat';
import { useProfileUpload } from './useProfileUpload';

const mockPhone = { network: 'THERMOSTAT_4F2A' };
jest.mock('@/platform/wifi', () => ({
  wifi: {
    currentName: async () => mockPhone.network,
    withoutInternet: (exchange: () => unknown) => exchange(),
  },
}));
jest.mock('../../local/thermostat', () => ({
  ...jest.requireActual<object>('../../local/thermostat'),
  setThermostatProperties: jest.fn(),
}));

let thermostat: Thermostat;
beforeAll(prepareOfflineDB);
beforeEach(async () => {
  // The tests' own stand-in for the phone's network reaches nothing.
  Object.assign(globalThis, { fetch: Reflect.get(globalThis, 'originalfetch') });
  thermostat = await startThermostat({ datamap: DatamapDefaults });
  buildSettings.thermostatAddress = thermostat.url;
  mockPhone.network = 'THERMOSTAT_4F2A';
});
afterEach(() => thermostat.close());

const equipment = {
  equipmentType: { equipmentName: 'R33', id: 'r33', thermostatValue: 2 },
  outdoorFamilyName: 'KVHA',
  indoorFamilyName: 'KVWA',
  indoorSelectedUnit: 'wall-mount unit',
};

test.each([
  ['has taken after all', true, 'THERMOSTAT_4F2A', 'Profile Successfully Applied'],
  ['has not taken', false, 'THERMOSTAT_4F2A', 'Failed to upload profile'],
  ['of the next room has too', true, 'THERMOSTAT_77B0', 'Failed to upload profile'],
])('settings without an answer that the thermostat %s', async (_, isTaken, networkAfter, outcome) => {
  jest.mocked(setThermostatProperties).mockImplementation(async (changes) => {
    if (isTaken) Object.assign(thermostat.datamap, changes);
    mockPhone.network = networkAfter;
    return { status: 'failed', message: 'Network request failed' };
  });
  const { result } = renderHook(() => useProfileUpload(equipment, 'THERMOSTAT_4F2A'));
  await act(() => result.current.upload({ deviceNameCustom: 'Hall', ctSystemCapCool: true }));
  expect(result.current.outcome?.title).toBe(outcome);
});

test('the next thermostat gets the profile only once the one before has it', async () => {
  const write = jest.mocked(setThermostatProperties).mockReset();
  write.mockResolvedValueOnce({ status: 'success' });
  const { result } = renderHook(() => useProfileUpload(equipment, 'THERMOSTAT_4F2A'));
  const sendTo = async (network: string) => {
    mockPhone.network = network;
    await act(() => result.current.upload({ deviceNameCustom: 'Hall' }));
    return result.current.outcome?.title;
  };
  expect(await sendTo('THERMOSTAT_77B0')).toBe('Thermostat Not Joined');
  expect(await sendTo('THERMOSTAT_4F2A')).toBe('Profile Successfully Applied');
  write.mockResolvedValue({ status: 'failed' });
  expect(await sendTo('THERMOSTAT_77B0')).toBe('Failed to upload profile');
  expect(result.current.accessPoint).toBe('THERMOSTAT_77B0');
  expect(await sendTo('THERMOSTAT_4F2A')).toBe('Thermostat Not Joined');
});
