import { TokenError, fetchDiscoveryAsync, refreshAsync } from 'expo-auth-session';
import { createProvider } from './provider';

jest.mock('expo-auth-session', () => ({
  ...jest.requireActual<object>('expo-auth-session'),
  fetchDiscoveryAsync: jest.fn(),
  refreshAsync: jest.fn(),
}));

const provider = createProvider({ clientId: 'client', domain: 'login.example.com' });

test('a provider that does not answer is given up, and asked anew the next time', async () => {
  jest.useFakeTimers();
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

test('a refused refresh is told from one that may work later', async () => {
  jest.mocked(fetchDiscoveryAsync).mockResolvedValue({} as never);
  const refreshAfter = (failure: Error) => {
    jest.mocked(refreshAsync).mockRejectedValueOnce(failure);
    return provider.refresh('again', 'openid');
  };
  await expect(refreshAfter(new TokenError({ error: 'invalid_grant' }))).resolves.toBeNull();
  await expect(refreshAfter(new TokenError({ error: 'temporarily_unavailable' }))).rejects.toThrow();
  await expect(refreshAfter(new TypeError('Failed to fetch'))).rejects.toThrow();
});
