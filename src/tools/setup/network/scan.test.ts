import { networksOf } from './scan';

jest.mock('@/platform/wifi', () => ({ wifi: {} }));

const workshop = { ap: 'Workshop', rssi: -61, channel: 11, secure: true };

test.each([
  ['a list with gaps', [null, workshop, null], [workshop]],
  ['gaps alone', [null], undefined],
  ['no list', null, undefined],
])('%s gives the networks that are there', (_, answer, networks) => {
  expect(networksOf({ status: 200, json: () => answer as never })).toEqual(networks);
});
