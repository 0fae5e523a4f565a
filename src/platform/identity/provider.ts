import {
  AccessTokenRequest,
  AuthRequest,
  type DiscoveryDocument,
  ResponseType,
  TokenError,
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

/** The provider answered, and its answer would be the same the next time. */
const isRefusal = (failure: unknown): boolean =>
  failure instanceof TokenError && !passingProblems.includes(failure.code);
const passingProblems = ['server_error', 'temporarily_unavailable', 'too_many_requests'];

/** What the phone's and the browser's client share: the exchanges with the provider that show no page. */
export function createProvider({ clientId, domain }: IdentityConfig) {
  const issuer = domain.includes('://') ? domain : `https://${domain}`;
  let discovery: DiscoveryDocument | undefined;

  /** Each caller asks for itself until there is an answer: a new try must not wait for a lost one. */
  const discover = async () => (discovery ??= await inTime(fetchDiscoveryAsync(issuer)));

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

    async refresh(refreshToken: string, scope: string): Promise<Credentials | null> {
      const discovered = await discover();
      try {
        const request = { clientId, refreshToken, scopes: scope.split(' ') };
        return credentialsOf(await inTime(refreshAsync(request, discovered)));
      } catch (failure) {
        if (isRefusal(failure)) return null;
        throw failure;
      }
    },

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
