import { useCallback } from 'react';
import { getGraphqlOperation } from '@/api/executor';
import { useDrawnFocusEffect } from '@/components/common/reading/useDrawnFocusEffect';
import { type GraphqlDocument } from '@/platform/graphql';
import { useAppSelector } from '@/store';

/** Listens to the changes of a count of the user's organisation while the dashboard has the focus. */
export function useLiveCount<Result>(
  document: GraphqlDocument<Result, { organizationId: string }>,
  onPush: (pushed: Result | null) => void,
  onGap: () => void,
): void {
  const organizationId = useAppSelector(({ user }) => user.userPreference?.organization_id);
  useDrawnFocusEffect(
    useCallback(() => {
      if (!organizationId) return;
      const subscription = getGraphqlOperation(document, { organizationId }).subscribe({
        next: ({ value }) => onPush(value.data),
        error: () => console.log('The live count ends'),
        gap: onGap,
      });
      return () => subscription.unsubscribe();
    }, [organizationId, document, onPush, onGap]),
  );
}
