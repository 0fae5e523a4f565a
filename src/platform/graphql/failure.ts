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

export const unreachable = () => new GraphqlFailure([{ message: 'Network request failed' }]);

/** Whether the cloud refused the identity token that a call carried. */
export const reportsRefusedToken = (failure: unknown): boolean =>
  failure instanceof GraphqlFailure &&
  failure.errors.some(({ message }) => message?.includes('status code 401'));

/** The cloud waits half a minute for its own parts, which may finish their work all the same. */
export const reportsTimeout = ({ message }: GraphqlProblem): boolean => /timed out/i.test(message ?? '');

/** Whether the answer got lost on the way, whatever the cloud has done. */
export const losesAnswer = (failure: unknown): boolean =>
  failure instanceof GraphqlFailure &&
  failure.errors.some(
    (problem) =>
      reportsTimeout(problem) || /^Network request failed$|status code 5\d\d/.test(problem.message ?? ''),
  );

/** A change was made when the cloud tells of its result, even if it fails to tell all that was asked about it. */
const tellsResult = (failure: unknown): boolean =>
  failure instanceof GraphqlFailure && Object.values(failure.data ?? {}).some((result) => result !== null);

/** Whether a change may have been made although its request failed. */
export const mayBeMade = (failure: unknown): boolean => losesAnswer(failure) || tellsResult(failure);
