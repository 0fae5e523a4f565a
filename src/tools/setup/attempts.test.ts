/*
 * Checks how `joinHomeNetwork` turns the thermostat's answers and the phone's current network into
 * an outcome. Both are scripted through mocks, and the number of sends is checked along with the
 * result.
 */
import { wifi } from '@/platform/wifi';
import { connectToAP } from '../local/thermostat';
import { joinHomeNetwork } from './attempts';

jest.mock('@/platform/wifi', () => ({ wifi: { currentName: jest.fn() } }));
// Only the sending is replaced. The checks of the joined network run for real, on the mocked
// network name.
jest.mock('../local/thermostat', () => ({
  ...jest.requireActual<object>('../local/thermostat'),
  connectToAP: jest.fn(),
}));

const sent = jest.mocked(connectToAP);
const network = { networkName: 'Workshop', password: 'coolhouse', advancedOptions: {} as never };
const [own, next, home] = ['THERMOSTAT_4F2A', 'THERMOSTAT_77B0', 'Workshop'];

// An answer of 0 stands for a request that throws. With [500] and the phone then on `home`, the
// first round notes a refusal, but the second finds another network and gives "unanswered".
test.each([
  ['accepted', [200], own],
  ['accepted', [0, 500, 200], own],
  ['refused', [401, 401, 401], own],
  ['unanswered', [0, 0, 0], own],
  // The thermostat has left its network, and the phone is on another.
  ['unanswered', [0], home],
  ['unanswered', [500], home],
  ['unanswered', [0], next],
])(
  'a home network is %s after the answers %j, with the phone then on %s',
  async (outcome, answers, after) => {
    let joined = own;
    jest.mocked(wifi.currentName).mockImplementation(async () => joined);
    // A copy, as `shift` empties it and `answers.length` is still needed below.
    const left = [...answers];
    sent.mockReset().mockImplementation(async () => {
      const status = left.shift();
      joined = after;
      if (!status) throw new Error('lost');
      return { status, json: () => ({}) };
    });
    expect(await joinHomeNetwork(network)).toBe(outcome);
    expect(sent).toHaveBeenCalledTimes(answers.length);
  },
);

test('nothing is sent from another network, nor to a thermostat that it was not meant for', async () => {
  sent.mockReset();
  jest.mocked(wifi.currentName).mockResolvedValue(home);
  expect(await joinHomeNetwork(network)).toBe('unsent');
  jest.mocked(wifi.currentName).mockResolvedValue(next);
  expect(await joinHomeNetwork({ ...network, accessPoint: own })).toBe('unsent');
  expect(sent).not.toHaveBeenCalled();
});
