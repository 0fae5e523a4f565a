import { buildSettings } from '../settings';
import { GraphqlFailure, reportsRefusedToken, unreachable } from './failure';
import { endSignInOf, successorOf } from './renewal';
import { Cache, identityToken } from './tokenCache';
import type { GraphqlAnswer, GraphqlRequest } from './types';

/**
 * How long an answer may take to begin, as the cloud ends its own work within half a minute, and to arrive once it has
 * begun. Phones would wait for a lost one without end.
 */
const PATIENCE = 60_000;
const ARRIVAL_PATIENCE = 180_000;

const header = (name: string, value?: string): Record<string, string> => (value ? { [name]: value } : {});

/**
 * Sends a query or a mutation; fails with a `GraphqlFailure` when the answer carries errors or does not arrive.
 * A refused identity token is renewed, and the request sent once more. When it stays refused the sign-in is over.
 */
export async function query<Result, Variables>(
  request: GraphqlRequest<Result, Variables>,
): Promise<GraphqlAnswer<Result>> {
  const { authorization = 'token' } = request;
  if (authorization === 'apiKey') return send(request, header('x-api-key', buildSettings.apiKey));
  const token = authorization === 'token' ? identityToken() : newestOf(authorization.idToken);
  try {
    return await sendWithToken(request, token);
  } catch (failure) {
    if (token && reportsRefusedToken(failure)) endSignInOf(token);
    throw failure;
  }
}

/** Work that began under a token may outlast it. */
const newestOf = (token: string) => (Cache.isOfSignIn(token) ? identityToken() : token);

async function sendWithToken<Result, Variables>(
  request: GraphqlRequest<Result, Variables>,
  token?: string,
): Promise<GraphqlAnswer<Result>> {
  try {
    return await send(request, header('Authorization', token));
  } catch (failure) {
    if (!token || !reportsRefusedToken(failure)) throw failure;
    const successor = await successorOf(token).catch(() => {
      throw unreachable();
    });
    if (!successor) throw failure;
    return send(request, header('Authorization', successor));
  }
}

async function send<Result, Variables>(
  { document, variables, keepErrors = false, signal }: GraphqlRequest<Result, Variables>,
  credential: Record<string, string>,
): Promise<GraphqlAnswer<Result>> {
  const impatience = new AbortController();
  const giveUp = () => impatience.abort();
  const timer = setTimeout(giveUp, PATIENCE);
  const response = await arriving(
    fetch(buildSettings.graphqlEndpoint, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json', ...credential },
      body: JSON.stringify({ query: document, variables }),
      signal: signal ? AbortSignal.any([signal, impatience.signal]) : impatience.signal,
    }),
  ).finally(() => clearTimeout(timer));
  if (!response.ok) {
    throw new GraphqlFailure([{ message: `Request failed with status code ${response.status}` }]);
  }
  // A body that is not JSON comes from something on the way, such as the sign-in page of a public network.
  const arrivalTimer = setTimeout(giveUp, ARRIVAL_PATIENCE);
  const answer = await arriving(response.json() as Promise<GraphqlAnswer<Result>>).finally(() =>
    clearTimeout(arrivalTimer),
  );
  if (!answer.errors?.length) return withoutNullItems(answer);
  const failure = new GraphqlFailure(answer.errors, answer.data);
  // A refused token is a failure to all: its empty data would pass for an empty list.
  if (keepErrors && !reportsRefusedToken(failure)) return answer;
  throw failure;
}

/**
 * A list may hold null for a record that has just gone; no list of the cloud's counts on its places. Where the answer
 * carries errors, null may stand for a record that is still there: callers that take such answers leave the gaps out
 * themselves, and must not believe that a record is gone.
 */
export function withoutNullItems<Value>(value: Value): Value {
  if (Array.isArray(value)) return value.filter((item) => item !== null).map(withoutNullItems) as Value;
  if (typeof value !== 'object' || value === null) return value;
  for (const field in value) value[field] = withoutNullItems(value[field]);
  return value;
}

/** Phones and browsers word a lost connection differently; callers compare this one text. */
async function arriving<Value>(arrival: Promise<Value>): Promise<Value> {
  try {
    return await arrival;
  } catch {
    throw unreachable();
  }
}
