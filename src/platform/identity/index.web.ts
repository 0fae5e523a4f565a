import { randomUUID } from 'expo-crypto';
import { createProvider } from './provider';
import type { IdentityClient, IdentityConfig } from './types';

export type * from './types';

/** What the page must remember while the user is at the provider's. */
type Visit = { state: string } & ({ kind: 'login'; codeVerifier: string } | { kind: 'logout' });

const key = 'identityVisit';
const redirectUri = () => `${location.origin}/`;

export function createIdentityClient(config: IdentityConfig): IdentityClient {
  const provider = createProvider(config);
  return {
    async login(options) {
      const request = provider.loginRequest(options, redirectUri());
      const address = await request.makeAuthUrlAsync(await provider.discover());
      if (options.signal?.aborted) return null;
      await leaveFor(address, {
        kind: 'login',
        state: request.state,
        codeVerifier: request.codeVerifier ?? '',
      });
      return null;
    },

    async clearSession(session) {
      const state = randomUUID();
      const address = await provider.logoutAddress(redirectUri(), { logout_hint: session, state });
      await leaveFor(address, { kind: 'logout', state });
      return false;
    },

    async takeReturnedVisit() {
      const visit = JSON.parse(sessionStorage.getItem(key) ?? 'null') as Visit | null;
      sessionStorage.removeItem(key);
      const answer = new URLSearchParams(location.search);
      if (!visit || answer.get('state') !== visit.state) return null;
      history.replaceState(history.state, '', location.pathname);
      if (visit.kind === 'logout') return { kind: 'logout' };

      const code = answer.get('code');
      if (!code) throw new Error(answer.get('error') ?? 'The login failed');
      return {
        kind: 'login',
        credentials: await provider.exchangeCode(code, visit.codeVerifier, redirectUri()),
      };
    },

    refresh: ({ refreshToken, scope }) => provider.refresh(refreshToken, scope),
  };
}

/** Ends only when the user comes back without an answer, by the browser's back button. */
function leaveFor(address: string, visit: Visit): Promise<void> {
  sessionStorage.setItem(key, JSON.stringify(visit));
  return new Promise((resolve) => {
    const returned = (event: PageTransitionEvent) => {
      if (!event.persisted) return;
      window.removeEventListener('pageshow', returned);
      resolve();
    };
    window.addEventListener('pageshow', returned);
    location.assign(address);
  });
}
