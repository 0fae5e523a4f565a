import { buildSettings } from '../settings';
import { onComeback } from './comeback';
import { LiveConnection } from './live';
import { query } from './query';
import { successorOf } from './renewal';
import { Cache, identityToken } from './tokenCache';
import type { GraphqlDocument, GraphqlObserver, GraphqlStream } from './types';

export { GraphqlFailure, losesAnswer, mayBeMade } from './failure';
export { onEndedSignIn, onRefusedToken, successorOf } from './renewal';
export { withoutNullItems } from './query';
export { Cache } from './tokenCache';
export type * from './types';

let connection: LiveConnection | undefined;

function live(): LiveConnection {
  if (!connection) {
    const opened = new LiveConnection(buildSettings.graphqlEndpoint, identityToken, successorOf);
    Cache.onSignInChange(() => opened.renew());
    onComeback(() => opened.renew());
    connection = opened;
  }
  return connection;
}

/** The app's one way to the cloud. */
export const graphqlClient = {
  query,
  /** A live stream of pushes, which starts when it is subscribed to. */
  stream: <Result, Variables>(
    document: GraphqlDocument<Result, Variables>,
    variables: Variables,
  ): GraphqlStream<Result> => ({
    subscribe: (observer) => live().subscribe(document, variables, observer as GraphqlObserver<unknown>),
  }),
};
