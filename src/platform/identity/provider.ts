import {
  AccessTokenRequest,
  AuthRequest,
  type DiscoveryDocument,
  ResponseType,
  type TokenResponse,
  fetchDiscoveryAsync,
  refreshAsync,
} from 'expo-auth-session';
import type { Credentials, IdentityConfig, LoginRequest } from './types';

const PATIENCE = 60_000;

/** Android would wait for a lost answer without end, and the user for the sign-in screen. */
async function inTime<Answer>(answer: Promise<Answer>): Promise<Answer> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const late = new Promise<never>((_resolve, reject) => {
    timer = setTimeout(() => reject(new Error('The identity provider did not answer')), PATIENCE);
  });
  return Promise.race([answer, late]).finally(() => clearTimeout(timer));
}

/** What the phone's and the browser's client share: the exchanges with the provider that show no page. */
export function createProvider({ clientId, domain }: IdentityConfig) {
  const issuer = domain.includes('://') ? domain : `https://${domain}`;
  let discovery: Promise<DiscoveryDocument> | undefined;

  const discover = () => {
    discovery ??= inTime(fetchDiscoveryAsync(issuer)).catch((failure) => {
      discovery = undefined;
      throw failure;
    });
    return discovery;
  };

  return {
    discover,

    loginRequest: ({ scope, parameters }: LoginRequest, redirectUri: string) =>
      new AuthRequest({
        clientId,
        redirectUri,
        responseType: ResponseType.Code,
        scopes: scope.split(' '),
        extraParams: parameters,
      }),

    async exchangeCode(code: string, codeVerifier: string, redirectUri: string) {
      const request = new AccessTokenRequest({
        clientId,
        code,
        redirectUri,
        extraParams: { code_verifier: codeVerifier },
      });
      return credentialsOf(await inTime(request.performAsync(await discover())));
    },

    refresh: async (refreshToken: string, scope: string) =>
      credentialsOf(
        await inTime(refreshAsync({ clientId, refreshToken, scopes: scope.split(' ') }, await discover())),
      ),

    async logoutAddress(redirectUri: string, parameters: Record<string, string | undefined>) {
      // Some providers have the endpoint at its usual place and leave it out of their description.
      const address = new URL((await discover()).endSessionEndpoint ?? `${issuer}/oidc/logout`);
      const query = { client_id: clientId, post_logout_redirect_uri: redirectUri, ...parameters };
      for (const [name, value] of Object.entries(query)) if (value) address.searchParams.set(name, value);
      return address.href;
    },
  };
}

const credentialsOf = (response: TokenResponse): Credentials => ({ ...response.getRequestConfig() });
