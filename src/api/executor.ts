import { Cache, GraphqlFailure, graphqlClient } from '@/platform/graphql';
import type { GraphqlAnswer, GraphqlDocument, GraphqlRequest } from '@/platform/graphql';

type Given<Variables> =
  Record<string, never> extends Variables ? [variables?: Variables] : [variables: Variables];

let signOut = () => {};

/** The sign-in service hands in its reset here: it sends documents itself and cannot be imported. */
export const onRejectedSignIn = (reset: () => void): void => {
  signOut = reset;
};

const currentToken = () => Cache.getItem('federatedInfo').token;

const reportsRejectedSignIn = (failure: unknown) =>
  failure instanceof GraphqlFailure &&
  failure.errors.some(({ message }) => message?.includes('status code 401'));

export const GraphqlExecutor = {
  /** Completes with the whole answer, or fails with a `GraphqlFailure`; a rejected sign-in also signs the user out. */
  execute: async <Result, Variables>(
    document: GraphqlDocument<Result, Variables>,
    ...[variables]: Given<Variables>
  ): Promise<GraphqlAnswer<Result>> => {
    const token = currentToken();
    try {
      return await graphqlClient.query({ document, variables } as GraphqlRequest<Result, Variables>);
    } catch (failure) {
      // A late refusal of an earlier user's token must not sign out the next one.
      const replaced = currentToken() !== undefined && currentToken() !== token;
      if (reportsRejectedSignIn(failure) && !replaced) signOut();
      throw failure;
    }
  },
};

/** The live stream of a subscription document. */
export const getGraphqlOperation = graphqlClient.stream;
