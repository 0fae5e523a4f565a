import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { type GraphqlDocument, graphqlClient } from '@/platform/graphql';
import { useAppSelector } from '@/store';

/** Listens to the changes of a count of the user's organisation while the dashboard has the focus. */
export function useLiveCount<Result>(
  document: GraphqlDocument<Result, { organizationId: string }>,
  onPush: (pushed: Result | null) => void,
  onGap: () => void,
): void {
  const organizationId = useAppSelector(({ user }) => user.userPreference?.organization_id);
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused || !organizationId) return;
    const subscription = graphqlClient.stream(document, { organizationId }).subscribe({
      next: ({ value }) => onPush(value.data),
      error: () => console.log('The live count ends'),
      gap: onGap,
    });
    return () => subscription.unsubscribe();
  }, [isFocused, organizationId, document, onPush, onGap]);
}
