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
  ['lost', 'is gone', 'succeeded', lost, async () => true],
  ['lost', 'is still there', 'failed', lost, async () => false],
  ['lost', 'cannot be looked for', 'failed', lost, () => Promise.reject(lost)],
  ['a refusal', 'is not found', 'failed', refused, async () => true],
])(
  'a deletion whose answer was %s, of a record that %s, has %s',
  async (_answer, _record, outcome, failure, isGone) => {
    const deletion = makeGone(() => Promise.reject(failure), isGone);
    expect(
      await deletion.then(
        () => 'succeeded',
        () => 'failed',
      ),
    ).toBe(outcome);
  },
);
