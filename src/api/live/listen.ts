import type { GraphqlObserver, GraphqlPush, GraphqlStream, GraphqlSubscription } from '@/platform/graphql';

/**
 * Listens to a stream whose pushes carry one record. The cloud sends none, but errors, of a change that told less than a
 * record needs: that is a gap. Any other push without a record is ignored.
 */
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
      else if (push.value.errors) gap?.();
    },
    error,
    gap,
  });

export const close = (subscriptions: GraphqlSubscription[]): void =>
  subscriptions.splice(0).forEach((subscription) => subscription.unsubscribe());
