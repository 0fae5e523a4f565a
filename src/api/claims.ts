import { isKeyValueObject } from '@/utils/common';

type Claims = { exp?: number; email?: string; [claim: string]: unknown };

/** Reads a token's claims; the cloud is the one to verify it. */
export function parseJwt(token: string): Claims {
  const payload = token.split('.')[1] ?? '';
  const bytes = Uint8Array.from(atob(payload.replace(/-/g, '+').replace(/_/g, '/')), (character) =>
    character.charCodeAt(0),
  );
  return JSON.parse(new TextDecoder().decode(bytes));
}

/** The expiry in milliseconds; providers give it in seconds. */
export function expiryOf(idToken: string): number | undefined {
  const claims: unknown = parseJwt(idToken);
  if (!isKeyValueObject(claims) || claims.exp === undefined) return undefined;
  return Number(claims.exp) * (String(claims.exp).length === 10 ? 1000 : 1);
}
