// Has to hear of the library's warnings before it loads.
import './quiet';
import { type IncomingMessage, createServer } from 'node:http';
import { type AddressInfo } from 'node:net';
import Provider, { type Configuration, interactionPolicy } from 'oidc-provider';
import { type Fault, Faults, pause } from '../cloud/engine/faults';
import { allowBrowsers, send } from '../cloud/engine/http';
import { people } from './people';
import { signInPage } from './signInPage';

export interface IdentityOptions {
  port?: number;
  clientId: string;
  /** Seconds that an identity token lives; a test may ask for a short one. */
  tokenLifetime?: number;
}

export interface Identity {
  issuer: string;
  /** Changes how long the tokens issued from now on live. */
  setTokenLifetime(seconds: number): void;
  /**
   * Lets something go wrong, and gives the way to end it. The operation is an address such as `/token`; an error is
   * that of an overloaded provider, and null data an empty record.
   */
  fault(fault: IdentityFault): () => void;
  close(): Promise<void>;
}

type IdentityFault = Fault & { kind: 'delay' | 'unreachable' | 'error' | 'nullData' };

const tenHours = 36_000;

/** A standard OpenID Connect provider, with a sign-in page of its own. */
export async function startIdentity(options: IdentityOptions): Promise<Identity> {
  let tokenLifetime = options.tokenLifetime ?? tenHours;
  const server = createServer();
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject);
    server.listen(options.port ?? 0, '127.0.0.1', resolve);
  });
  const issuer = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  const provider = new Provider(
    issuer,
    configuration(options.clientId, () => tokenLifetime),
  );
  const answer = provider.callback();

  const faults = new Faults();

  server.on('request', async (request, response) => {
    const path = new URL(request.url ?? '', issuer).pathname;
    const met = faults.meet(['delay', 'unreachable', 'error', 'nullData'], [path]);
    await pause(met.delay);
    if (met.unreachable) return request.socket.destroy();
    if (met.error || met.nullData) {
      allowBrowsers(response);
      const overloaded = { statusCode: 503, error: 'Service Unavailable', message: met.error?.message };
      return met.error ? send(response, 503, overloaded) : send(response, 200, {});
    }
    if (!request.url?.startsWith('/interaction/')) return answer(request, response);
    try {
      const typed = request.method === 'POST' ? await formFields(request) : undefined;
      const email = typed?.get('email') ?? typed?.get('typed')?.trim().toLowerCase();
      if (people.some((person) => person.email === email)) {
        return await provider.interactionFinished(request, response, {
          login: { accountId: email as string },
        });
      }
      await provider.interactionDetails(request, response);
      response.setHeader('content-type', 'text/html; charset=utf-8');
      response.end(signInPage(request.url, email));
    } catch {
      response.statusCode = 400;
      response.end('This sign-in is no longer open. Go back to the app and start again.');
    }
  });

  return {
    issuer,
    setTokenLifetime: (seconds) => {
      tokenLifetime = seconds;
    },
    fault: (fault) => faults.add(fault),
    close: () =>
      new Promise((resolve) => {
        server.close(() => resolve());
        server.closeAllConnections();
      }),
  };
}

function configuration(clientId: string, tokenLifetime: () => number): Configuration {
  const policy = interactionPolicy.base();
  policy.get('consent')?.checks.remove('native_client_prompt');
  return {
    clients: [
      {
        client_id: clientId,
        application_type: 'native',
        token_endpoint_auth_method: 'none',
        grant_types: ['authorization_code', 'refresh_token'],
        response_types: ['code'],
        redirect_uris: ['http://127.0.0.1/', 'http://localhost/', 'servaline://signin', 'axoorvik://signin'],
        post_logout_redirect_uris: [
          'http://127.0.0.1/',
          'http://localhost/',
          'servaline://signin',
          'axoorvik://signin',
        ],
      },
    ],
    scopes: ['openid', 'profile', 'email', 'offline_access'],
    claims: { openid: ['sub'], email: ['email', 'email_verified'], profile: ['name'] },
    conformIdTokenClaims: false,
    extraParams: ['brand'],
    pkce: { required: () => true },
    clientBasedCORS: () => true,
    issueRefreshToken: async () => true,
    rotateRefreshToken: false,
    ttl: {
      IdToken: () => tokenLifetime(),
      AccessToken: () => tokenLifetime(),
      RefreshToken: 30 * 86_400,
      Session: 86_400,
      Grant: 30 * 86_400,
      Interaction: 3_600,
    },
    cookies: { keys: ['for this machine only'] },
    features: {
      devInteractions: { enabled: false },
      rpInitiatedLogout: {
        enabled: true,
        logoutSource: async (ctx, form) => {
          ctx.body = `<!doctype html><body>${form}<script>
            const form = document.forms[0];
            form.insertAdjacentHTML('beforeend', '<input type="hidden" name="logout" value="yes">');
            form.submit();
          </script></body>`;
        },
      },
    },
    interactions: { policy, url: (_ctx, interaction) => `/interaction/${interaction.uid}` },
    findAccount: (_ctx, sub) => {
      const person = people.find(({ email }) => email === sub);
      return (
        person && {
          accountId: sub,
          claims: () => ({ sub, email: sub, email_verified: true, name: person.name }),
        }
      );
    },
    /** Nobody is asked for consent: the app and the provider belong together. */
    loadExistingGrant: async (ctx) => {
      const { provider, client, session } = ctx.oidc;
      const grant = new provider.Grant({ clientId: client?.clientId, accountId: session?.accountId });
      grant.addOIDCScope('openid profile email offline_access');
      await grant.save();
      // The library drops this scope from a login without a page of consent, and then refuses the refresh.
      if (ctx.oidc.params) ctx.oidc.params.scope = 'openid profile email offline_access';
      return grant;
    },
  };
}

async function formFields(request: IncomingMessage): Promise<URLSearchParams> {
  let body = '';
  for await (const chunk of request) {
    body += chunk;
    if (body.length > 10_000) throw new Error('The form is too long');
  }
  return new URLSearchParams(body);
}
