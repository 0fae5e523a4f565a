import type { GraphqlObserver, GraphqlPush, GraphqlStream, GraphqlSubscription } from '@/platform/graphql';

/** Listens to a stream whose pushes carry one record; a push without it is ignored. */
export const listen = <Field extends string, Pushed>(
  stream: GraphqlStream<{ [Name in Field]: Pushed | null }>,
  field: Field,
  onRecord: (record: Pushed, push: GraphqlPush<unknown>) => void,
  { error, gap }: Pick<GraphqlObserver<unknown>, 'error' | 'gap'> = {},
): GraphqlSubscription =>
  stream.subscribe({
    next: (push) => {
      const record = push.value.data?.[field];
      if (record) onRecord(record, push);
    },
    error,
    gap,
  });

export const close = (subscriptions: GraphqlSubscription[]): void =>
  subscriptions.splice(0).forEach((subscription) => subscription.unsubscribe());
