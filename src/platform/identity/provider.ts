import { AuthRequest, type DiscoveryDocument, ResponseType } from 'expo-auth-session';
import { inTime } from '../inTime';
import type { Credentials, IdentityConfig, LoginRequest } from './types';

const PATIENCE = 60_000;
/** Who signs out waits for this one answer, and is signed out on the phone without it. */
const LOGOUT_PATIENCE = 5_000;

/** The provider says no, and would say so the next time. */
class Refusal extends Error {}

/** How a provider says no. What stands on the way to it has words of its own. */
const refusals: readonly unknown[] = [
  'invalid_request',
  'invalid_client',
  'invalid_grant',
  'unauthorized_client',
  'unsupported_grant_type',
  'invalid_scope',
  'access_denied',
  'unauthorized',
  'login_required',
  'mfa_required',
  'interaction_required',
  'consent_required',
];

const ask = (address: string, patience: number, form?: Record<string, string>) =>
  inTime(askForRecord(address, form), patience, new Error('The identity provider did not answer'));

/** An overloaded provider answers in JSON too, and so may something on the way to it. */
async function askForRecord(
  address: string,
  form?: Record<string, string>,
): Promise<Record<string, unknown>> {
  const post = form && {
    method: 'POST',
    headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
    body: new URLSearchParams(form).toString(),
  };
  const response = await fetch(address, post);
  const answer = (await response.json()) as Record<string, unknown> | null;
  if (response.ok && answer) return answer;
  const problem = `The identity provider answered with status code ${response.status}`;
  const isPassing = response.status >= 500 || [408, 425, 429].includes(response.status);
  throw refusals.includes(answer?.error) && !isPassing ? new Refusal(problem) : new Error(problem);
}

/** What the phone's and the browser's client share: the exchanges with the provider that show no page. */
export function createProvider({ clientId, domain }: IdentityConfig) {
  const issuer = domain.includes('://') ? domain : `https://${domain}`;
  let discovery: (DiscoveryDocument & { tokenEndpoint: string }) | undefined;

  async function askForEndpoints(patience: number) {
    const answer = await ask(`${issuer}/.well-known/openid-configuration`, patience);
    const { authorization_endpoint, token_endpoint, end_session_endpoint } = answer as Record<string, string>;
    if (!authorization_endpoint || !token_endpoint) throw new Error('The identity provider has no endpoints');
    discovery = {
      authorizationEndpoint: authorization_endpoint,
      tokenEndpoint: token_endpoint,
      endSessionEndpoint: end_session_endpoint,
    };
    return discovery;
  }

  /** Each caller asks for itself until there is an answer: a new try must not wait for a lost one. */
  const discover = async () => discovery ?? askForEndpoints(PATIENCE);

  async function askForTokens(tokenEndpoint: string, form: Record<string, string>): Promise<Credentials> {
    const answer = await ask(tokenEndpoint, PATIENCE, { client_id: clientId, ...form });
    if (!answer.id_token) throw new Error('The identity provider sent no identity token');
    return {
      accessToken: answer.access_token as string | undefined,
      idToken: answer.id_token as string,
      refreshToken: answer.refresh_token as string | undefined,
      scope: answer.scope,
      tokenType: answer.token_type,
      expiresIn: answer.expires_in,
    };
  }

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
      const { tokenEndpoint } = await discover();
      return askForTokens(tokenEndpoint, {
        grant_type: 'authorization_code',
        code,
        code_verifier: codeVerifier,
        redirect_uri: redirectUri,
      });
    },

    async refresh(refreshToken: string, scope: string): Promise<Credentials | null> {
      const { tokenEndpoint } = await discover();
      const form = { grant_type: 'refresh_token', refresh_token: refreshToken, scope };
      return askForTokens(tokenEndpoint, form).catch((failure: unknown) => {
        if (failure instanceof Refusal) return null;
        throw failure;
      });
    },

    /** Asks anew, whatever is known: the app must not leave for a page that doesn't open. */
    async logoutAddress(redirectUri: string, parameters: Record<string, string | undefined>) {
      const { endSessionEndpoint } = await askForEndpoints(LOGOUT_PATIENCE);
      // Some providers have the endpoint at its usual place and leave it out of their description.
      const address = new URL(endSessionEndpoint ?? `${issuer}/oidc/logout`);
      const query = { client_id: clientId, post_logout_redirect_uri: redirectUri, ...parameters };
      for (const [name, value] of Object.entries(query)) if (value) address.searchParams.set(name, value);
      return address.href;
    },
  };
}
