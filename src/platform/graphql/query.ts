import { buildSettings } from '../settings';
import { GraphqlFailure } from './failure';
import { identityToken } from './tokenCache';
import type { Authorization, GraphqlAnswer, GraphqlRequest } from './types';

/**
 * How long an answer may take to begin: the cloud ends its own work within half a minute. Android would wait for a
 * lost one without end.
 */
const PATIENCE = 60_000;

const credential = (authorization: Authorization): Record<string, string> => {
  const [header, value] =
    authorization === 'apiKey'
      ? ['x-api-key', buildSettings.apiKey]
      : ['Authorization', authorization === 'token' ? identityToken() : authorization.idToken];
  return value ? { [header]: value } : {};
};

/** Sends a query or a mutation; fails with a `GraphqlFailure` when the answer carries errors or does not arrive. */
export async function query<Result, Variables>({
  document,
  variables,
  authorization = 'token',
  keepErrors = false,
  signal,
}: GraphqlRequest<Result, Variables>): Promise<GraphqlAnswer<Result>> {
  const impatience = new AbortController();
  const timer = setTimeout(() => impatience.abort(), PATIENCE);
  const response = await arriving(
    fetch(buildSettings.graphqlEndpoint, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json', ...credential(authorization) },
      body: JSON.stringify({ query: document, variables }),
      signal: signal ? AbortSignal.any([signal, impatience.signal]) : impatience.signal,
    }),
  ).finally(() => clearTimeout(timer));
  if (!response.ok) {
    throw new GraphqlFailure([{ message: `Request failed with status code ${response.status}` }]);
  }
  // A body that is not JSON comes from something on the way, such as the sign-in page of a public network.
  const answer = await arriving(response.json() as Promise<GraphqlAnswer<Result>>);
  if (answer.errors?.length && !keepErrors) throw new GraphqlFailure(answer.errors, answer.data);
  return answer;
}

/** Phones and browsers word a lost connection differently; callers compare this one text. */
async function arriving<Value>(arrival: Promise<Value>): Promise<Value> {
  try {
    return await arrival;
  } catch {
    throw new GraphqlFailure([{ message: 'Network request failed' }]);
  }
}
