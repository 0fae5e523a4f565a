import { openAuthSessionAsync } from 'expo-web-browser';
import { buildSettings } from '../settings';
import { createProvider } from './provider';
import type { IdentityClient, IdentityConfig } from './types';

export type * from './types';

const redirectUri = `${buildSettings.brand === 'Orvik' ? 'axoorvik' : 'servaline'}://signin`;

export function createIdentityClient(config: IdentityConfig): IdentityClient {
  const provider = createProvider(config);
  return {
    async login(options) {
      const request = provider.loginRequest(options, redirectUri);
      const discovery = await provider.discover();
      if (options.signal?.aborted) return null;
      const result = await request.promptAsync(discovery);
      if (result.type === 'error') throw result.error ?? new Error('The login failed');
      if (result.type !== 'success') return null;
      return provider.exchangeCode(result.params.code ?? '', request.codeVerifier ?? '', redirectUri);
    },
    async clearSession(session) {
      const address = await provider.logoutAddress(redirectUri, { logout_hint: session });
      return (await openAuthSessionAsync(address, redirectUri)).type === 'success';
    },
    takeReturnedVisit: async () => null,
    refresh: ({ refreshToken, scope }) => provider.refresh(refreshToken, scope),
  };
}
