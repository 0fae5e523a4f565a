import { AppState } from 'react-native';
import { buildSettings } from '../settings';
import { LiveConnection } from './live';
import { query } from './query';
import { Cache, identityToken } from './tokenCache';
import type { GraphqlDocument, GraphqlObserver, GraphqlStream } from './types';

export { GraphqlFailure } from './failure';
export { Cache } from './tokenCache';
export { useGraphqlQuery } from './useGraphqlQuery';
export type * from './types';

/** A phone that slept this long has probably lost its connection without noticing. */
const LONG_SLEEP = 30_000;

const live = new LiveConnection(buildSettings.graphqlEndpoint, identityToken);
Cache.onTokenChange(() => live.renew());

let leftAt = Infinity;
AppState.addEventListener('change', (state) => {
  if (state === 'background') leftAt = Date.now();
  if (state !== 'active') return;
  if (Date.now() - leftAt > LONG_SLEEP) live.renew();
  leftAt = Infinity;
});

/** The app's one way to the cloud. */
export const graphqlClient = {
  query,
  /** A live stream of pushes, which starts when it is subscribed to. */
  stream: <Result, Variables>(
    document: GraphqlDocument<Result, Variables>,
    variables: Variables,
  ): GraphqlStream<Result> => ({
    subscribe: (observer) => live.subscribe(document, variables, observer as GraphqlObserver<unknown>),
  }),
};
