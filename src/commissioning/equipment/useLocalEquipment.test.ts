/*
 * Runs the local equipment search on fake time with a mocked thermostat, from a first look that
 * finds nothing ready, over a failed request, to a found unit.
 */
import { act, renderHook } from '@testing-library/react-native';
import { getItemsFromDataMap, joinedAccessPoint } from '@/tools/local/thermostat';
import { useLocalEquipment } from './useLocalEquipment';

// The search pauses when its screen is not in front, so the test keeps it there.
jest.mock('../useInFront', () => ({ useInFront: () => true }));
jest.mock('@/tools/local/thermostat', () => ({
  getItemsFromDataMap: jest.fn(),
  joinedAccessPoint: jest.fn(),
}));
jest.useFakeTimers();

/**
 * The async variant also lets promises settle between timers, which the chain of awaits in an
 * attempt needs.
 */
const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
const answer = (datamap: object) =>
  jest.mocked(getItemsFromDataMap).mockResolvedValueOnce({ status: 200, json: () => datamap });

it('waits for a thermostat that knows its equipment late, over a lost answer', async () => {
  jest.mocked(joinedAccessPoint).mockResolvedValue('THERMOSTAT_4F2A');
  answer({ units: 0, equipmentCommunication: 0, equipmentSettingsReady: false });
  const { result } = renderHook(useLocalEquipment);
  await pass(0);
  expect(result.current.search.stage).toBe('notReady');

  jest.mocked(getItemsFromDataMap).mockRejectedValueOnce(new Error('Network request failed'));
  act(() => result.current.wait());
  // The attempt made at once fails and nothing is found for nine seconds; the answer queued then
  // is picked up by an attempt in the tenth.
  await pass(9);
  expect(result.current.search.stage).toBe('waiting');
  answer({ units: 0, equipmentCommunication: 0, equipmentSettingsReady: true, ctAHUnitType: 2 });
  await pass(1);
  expect(result.current.search).toMatchObject({ stage: 'found', equipment: [{ name: 'Air Handler' }] });
});
