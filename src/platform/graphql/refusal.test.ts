import { query } from './query';
import { onEndedSignIn, onRefusedToken } from './renewal';
import { Cache } from './tokenCache';
import type { GraphqlDocument } from './types';

const document = 'query GetProfile' as GraphqlDocument<object, object>;
const signOut = jest.fn();
onEndedSignIn(signOut);
onRefusedToken(async () => undefined);

const refused = { message: 'Request failed with status code 401' };

beforeEach(() => {
  signOut.mockClear();
  Cache.setItem('federatedInfo', { token: 'token', refreshToken: 'refresh' });
});

const answerWith = (errors: object[], whileAnswering = () => {}) =>
  Object.assign(globalThis, {
    fetch: async () => {
      whileAnswering();
      return { ok: true, json: async () => ({ data: { listJobs: null }, errors }) };
    },
  });

test.each<[string, object[], number]>([
  ['401', [refused], 1],
  ['401 behind an error without a message', [{}, refused], 1],
  ['403', [{ message: 'Request failed with status code 403' }], 0],
])('a failure that reports %s', async (_case, errors, signOuts) => {
  answerWith(errors);
  await expect(query({ document })).rejects.toMatchObject({ errors });
  expect(signOut).toHaveBeenCalledTimes(signOuts);
});

test('a caller that takes errors beside the data is not given the empty data of a refusal', async () => {
  answerWith([refused]);
  await expect(query({ document, keepErrors: true })).rejects.toMatchObject({ errors: [refused] });
  expect(signOut).toHaveBeenCalledTimes(1);
});

test("an earlier user's refusal leaves the next one signed in", async () => {
  answerWith([refused], () => Cache.setItem('federatedInfo', { token: 'of the next user' }));
  await expect(query({ document })).rejects.toMatchObject({ errors: [refused] });
  expect(signOut).not.toHaveBeenCalled();
});

test('work that began under an earlier token of the sign-in goes on with the present one', async () => {
  Cache.renew({ token: 'renewed', refreshToken: 'refresh' });
  const sent: unknown[] = [];
  Object.assign(globalThis, {
    fetch: async (_address: string, { headers }: RequestInit) => {
      sent.push(headers);
      return { ok: true, json: async () => ({ data: {} }) };
    },
  });
  await query({ document, authorization: { idToken: 'token' } });
  await query({ document, authorization: { idToken: "an earlier user's" } });
  expect(sent).toMatchObject([{ Authorization: 'renewed' }, { Authorization: "an earlier user's" }]);
});
