import { GraphqlFailure } from '@/platform/graphql';
import { makeGone, makerOfOne } from './lostAnswer';

const lost = new GraphqlFailure([{ message: 'Network request failed' }]);
const refused = new GraphqlFailure([{ message: 'The name is taken' }]);

test.each([
  ['was lost is looked for', lost, 'found'],
  ['was a refusal is made', refused, 'made'],
])('a record whose first answer %s at the next attempt', async (_case, failure, given) => {
  let isOnline = false;
  const create = makerOfOne({
    make: () => (isOnline ? Promise.resolve('made') : Promise.reject(failure)),
    find: () => (isOnline ? Promise.resolve('found') : Promise.reject(lost)),
  });
  await expect(create('entries')).rejects.toBe(failure);
  isOnline = true;
  expect(await create('entries')).toBe(given);
});

test.each([
  ['is gone', 'succeeded', async () => true],
  ['is still there', 'failed', async () => false],
  ['cannot be looked for', 'failed', () => Promise.reject(lost)],
])('a failed deletion of a record that %s has %s', async (_case, outcome, isGone) => {
  const deletion = makeGone(() => Promise.reject(lost), isGone);
  expect(
    await deletion.then(
      () => 'succeeded',
      () => 'failed',
    ),
  ).toBe(outcome);
});
