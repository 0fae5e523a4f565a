import { Cache, GraphqlFailure, graphqlClient } from '@/platform/graphql';
import type { GraphqlProblem } from '@/platform/graphql';
import { getProfile } from './documents';
import { GraphqlExecutor, onRejectedSignIn } from './executor';

const refused = { message: 'Request failed with status code 401' };
const silent = {} as GraphqlProblem;

test.each<[string, GraphqlProblem[], number]>([
  ['401', [refused], 1],
  ['401 behind an error without a message', [silent, refused], 1],
  ['403', [{ message: 'Request failed with status code 403' }], 0],
  ['nothing', [], 0],
])('a failure that reports %s', async (_case, errors, signOuts) => {
  const failure = new GraphqlFailure(errors);
  const signOut = jest.fn();
  onRejectedSignIn(signOut);
  Cache.setItem('federatedInfo', { token: 'token' });
  jest.spyOn(graphqlClient, 'query').mockRejectedValue(failure);
  await expect(GraphqlExecutor.execute(getProfile)).rejects.toBe(failure);
  expect(signOut).toHaveBeenCalledTimes(signOuts);
});
