import { createProvider } from './provider';

const endpoints = {
  authorization_endpoint: 'https://login.example.com/authorize',
  token_endpoint: 'https://login.example.com/token',
};
const tokens = { id_token: 'fresh', access_token: 'access' };
const overloaded = { statusCode: 503, error: 'Service Unavailable' };

type Answer = [status: number, body: unknown];
const fetch = jest.fn();
const answerWith = (...answers: Answer[]) => {
  for (const [status, body] of answers) {
    fetch.mockResolvedValueOnce({ status, ok: status < 400, json: async () => body });
  }
};
const refresh = (provider = createProvider({ clientId: 'client', domain: 'login.example.com' })) =>
  provider.refresh('again', 'openid');

beforeEach(() => {
  fetch.mockReset();
  Object.assign(globalThis, { fetch });
});

test('a provider that does not answer is given up, and asked anew the next time', async () => {
  jest.useFakeTimers();
  const provider = createProvider({ clientId: 'client', domain: 'login.example.com' });
  fetch.mockReturnValueOnce(new Promise(() => {}));
  const lost = expect(refresh(provider)).rejects.toThrow('did not answer');
  await jest.advanceTimersByTimeAsync(60_000);
  await lost;

  answerWith([200, endpoints], [200, tokens]);
  await expect(refresh(provider)).resolves.toMatchObject({ idToken: 'fresh', accessToken: 'access' });
  jest.useRealTimers();
});

test.each(['invalid_grant', 'mfa_required'])(
  'a refresh that is refused with %s ends the sign-in',
  async (error) => {
    answerWith([200, endpoints], [403, { error }]);
    await expect(refresh()).resolves.toBeNull();
  },
);

test.each<[string, ...Answer[]]>([
  ['is overloaded', [200, endpoints], [503, overloaded]],
  ['is asked too often', [200, endpoints], [429, { error: 'too_many_requests' }]],
  ['sends no identity token', [200, endpoints], [200, { access_token: 'access' }]],
  ['is overloaded before it names its endpoints', [503, overloaded]],
  ['names no endpoints', [200, {}]],
  ['refuses to name its endpoints', [404, { error: 'Not Found' }]],
  ['lies behind a gateway that forbids it', [200, endpoints], [403, { error: 'Forbidden' }]],
])('a provider that %s is asked again later', async (_case, ...answers) => {
  const provider = createProvider({ clientId: 'client', domain: 'login.example.com' });
  answerWith(...answers);
  await expect(refresh(provider)).rejects.toThrow('The identity provider');
  answerWith(...(answers.length === 1 ? [[200, endpoints] as Answer] : []), [200, tokens]);
  await expect(refresh(provider)).resolves.toMatchObject({ idToken: 'fresh' });
});
