import type { GraphqlProblem } from './types';

/** What every failed call fails with: a result record whose `errors` list is never empty. */
export class GraphqlFailure extends Error {
  override name = 'GraphqlFailure';

  constructor(
    readonly errors: GraphqlProblem[],
    readonly data: unknown = null,
  ) {
    super(errors[0]?.message);
  }
}
