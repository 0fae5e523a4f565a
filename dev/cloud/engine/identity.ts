import { type JsonWebKey, createPublicKey, verify } from 'node:crypto';
import type { State } from './family';
import { type User, stranger } from './user';

export interface Credentials {
  token?: string;
  apiKey?: string;
}

/** The caller has to sign in again. */
export class InvalidCredentials extends Error {
  readonly errorType = 'UnauthorizedException';
}

interface Claims {
  iss?: string;
  exp?: number;
  email?: string;
}

type SigningKey = JsonWebKey & { kid?: string };

/** Tells who sends a request, by the identity provider's token or the environment's API key. */
export class Doorkeeper {
  private keys?: Promise<SigningKey[]>;

  constructor(
    private readonly issuer?: string,
    private readonly apiKey = process.env.SERVALINE_API_KEY,
  ) {}

  async identify({ token, apiKey }: Credentials, state: State): Promise<User> {
    if (token) {
      const { email = '' } = await this.claims(token);
      return state.users.where('email', email.toLowerCase())[0] ?? { ...stranger, email };
    }
    if (apiKey && apiKey === this.apiKey) return stranger;
    throw new InvalidCredentials(
      apiKey ? 'You are not authorized to make this call.' : 'Missing credentials.',
    );
  }

  private async claims(token: string): Promise<Claims> {
    const [header, payload, signature] = token.split('.');
    if (!header || !payload || signature === undefined)
      throw new InvalidCredentials('Unable to parse JWT token.');
    const claims = decode(payload) as Claims;
    if (this.issuer) {
      const { kid, alg } = decode(header) as { kid?: string; alg?: string };
      const key = (await this.signingKeys()).find((candidate) => candidate.kid === kid);
      const isGenuine =
        key &&
        alg === 'RS256' &&
        claims.iss === this.issuer &&
        verify(
          'RSA-SHA256',
          Buffer.from(`${header}.${payload}`),
          createPublicKey({ key, format: 'jwk' }),
          Buffer.from(signature, 'base64url'),
        );
      if (!isGenuine) throw new InvalidCredentials('Invalid JWT token.');
    }
    if (!claims.exp || claims.exp * 1000 <= Date.now()) throw new InvalidCredentials('Token has expired.');
    return claims;
  }

  private signingKeys(): Promise<SigningKey[]> {
    this.keys ??= fetchKeys(this.issuer ?? '').catch((failure) => {
      this.keys = undefined;
      throw failure;
    });
    return this.keys;
  }
}

async function fetchKeys(issuer: string): Promise<SigningKey[]> {
  const discovery = await fetch(`${issuer}/.well-known/openid-configuration`);
  const { jwks_uri } = (await discovery.json()) as { jwks_uri: string };
  const answer = await fetch(jwks_uri);
  return ((await answer.json()) as { keys: SigningKey[] }).keys;
}

function decode(part: string): unknown {
  try {
    return JSON.parse(Buffer.from(part, 'base64url').toString());
  } catch {
    throw new InvalidCredentials('Unable to parse JWT token.');
  }
}
