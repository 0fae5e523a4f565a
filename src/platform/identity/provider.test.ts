import { fetchDiscoveryAsync, refreshAsync } from 'expo-auth-session';
import { createProvider } from './provider';

jest.mock('expo-auth-session', () => ({ fetchDiscoveryAsync: jest.fn(), refreshAsync: jest.fn() }));

test('a provider that does not answer is given up, and asked anew the next time', async () => {
  jest.useFakeTimers();
  const provider = createProvider({ clientId: 'client', domain: 'login.example.com' });
  jest.mocked(fetchDiscoveryAsync).mockReturnValueOnce(new Promise(() => {}));
  const lost = expect(provider.refresh('again', 'openid')).rejects.toThrow('did not answer');
  await jest.advanceTimersByTimeAsync(60_000);
  await lost;

  jest.mocked(fetchDiscoveryAsync).mockResolvedValueOnce({} as never);
  jest
    .mocked(refreshAsync)
    .mockResolvedValueOnce({ getRequestConfig: () => ({ idToken: 'fresh' }) } as never);
  await expect(provider.refresh('again', 'openid')).resolves.toEqual({ idToken: 'fresh' });
  jest.useRealTimers();
});
