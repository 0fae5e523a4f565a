/*
 * Checks that a joined thermostat's answer counts as settings only with status 200 and a body that
 * holds more than dealerAccess.
 */
import { getItemsFromDataMap } from '@/tools/local/thermostat';
import { datamapOfJoinedThermostat } from './readDatamap';

jest.mock('@/tools/local/thermostat', () => ({ getItemsFromDataMap: jest.fn() }));

test.each([
  [200, { units: 0, mode: 1 }, true],
  [500, { units: 0, mode: 1 }, false],
  [200, null, false],
  [200, {}, false],
  [200, { dealerAccess: 0 }, false],
])('an answer %i %j of a thermostat counts as its settings: %s', async (status, body, counts) => {
  // The three requests of one reading get this same answer.
  jest.mocked(getItemsFromDataMap).mockResolvedValue({ status, json: () => body as object });
  const reading = datamapOfJoinedThermostat();
  await (counts ? expect(reading).resolves.toEqual(body) : expect(reading).rejects.toThrow());
});
