import { joinHomeNetwork } from './attempts';
import { connectToAP, isApModeConnected } from '../local/thermostat';

jest.mock('../local/thermostat', () => ({ connectToAP: jest.fn(), isApModeConnected: jest.fn() }));

const sent = jest.mocked(connectToAP);
const isJoined = jest.mocked(isApModeConnected);
const network = { networkName: 'Workshop', password: 'coolhouse', advancedOptions: {} as never };

test.each([
  ['accepted', [200], [true], 1],
  ['accepted', [0, 500, 200], [true, true, true], 3],
  ['refused', [401, 401, 401], [true, true, true], 3],
  ['unanswered', [0, 0, 0], [true, true, true], 3],
  // The thermostat has left its network, and the phone is on another.
  ['unanswered', [0], [true, false], 1],
  ['unanswered', [500], [true, false], 1],
  ['unsent', [], [false], 0],
])(
  'a home network is %s after the answers %j and on the access point %j',
  async (outcome, answers, joined, times) => {
    sent.mockReset();
    isJoined.mockReset();
    for (const status of answers) {
      if (status) sent.mockResolvedValueOnce({ status, json: () => ({}) });
      else sent.mockRejectedValueOnce(new Error('lost'));
    }
    for (const is of joined) isJoined.mockResolvedValueOnce(is);
    expect(await joinHomeNetwork(network)).toBe(outcome);
    expect(sent).toHaveBeenCalledTimes(times);
  },
);
