import { Cache, graphqlClient, reportsRefusedToken } from '@/platform/graphql';
import type { GraphqlAnswer, GraphqlDocument, GraphqlRequest } from '@/platform/graphql';

type Given<Variables> =
  Record<string, never> extends Variables ? [variables?: Variables] : [variables: Variables];

let signOut = () => {};

/** The sign-in service hands in its reset here: it sends documents itself and cannot be imported. */
export const onRejectedSignIn = (reset: () => void): void => {
  signOut = reset;
};

export const GraphqlExecutor = {
  /** Completes with the whole answer, or fails with a `GraphqlFailure`; a sign-in that is over also signs the user out. */
  execute: async <Result, Variables>(
    document: GraphqlDocument<Result, Variables>,
    ...[variables]: Given<Variables>
  ): Promise<GraphqlAnswer<Result>> => {
    const { token } = Cache.getItem('federatedInfo');
    try {
      return await graphqlClient.query({ document, variables } as GraphqlRequest<Result, Variables>);
    } catch (failure) {
      // The first refusal signs out for all; a late one of an earlier user must not touch the next.
      if (reportsRefusedToken(failure) && Cache.isOfSignIn(token)) signOut();
      throw failure;
    }
  },
};

/** The live stream of a subscription document. */
export const getGraphqlOperation = graphqlClient.stream;
