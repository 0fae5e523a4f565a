import { graphqlClient } from '@/platform/graphql';
import type { GraphqlAnswer, GraphqlDocument, GraphqlRequest } from '@/platform/graphql';

type Options = Pick<GraphqlRequest<unknown, unknown>, 'authorization' | 'keepErrors' | 'signal'>;

type Given<Variables> =
  Record<string, never> extends Variables
    ? [variables?: Variables, options?: Options]
    : [variables: Variables, options?: Options];

/** The app's one way to ask the cloud for something. */
export const GraphqlExecutor = {
  /** Completes with the whole answer, or fails with a `GraphqlFailure`. */
  execute: <Result, Variables>(
    document: GraphqlDocument<Result, Variables>,
    ...[variables, options]: Given<Variables>
  ): Promise<GraphqlAnswer<Result>> =>
    graphqlClient.query({ document, variables, ...options } as GraphqlRequest<Result, Variables>),
};

/** The live stream of a subscription document. */
export const getGraphqlOperation: typeof graphqlClient.stream = (...asked) => graphqlClient.stream(...asked);
