import { StringConstants } from '@/constants/strings';
import { NewsArea } from '../NewsArea';
import type { useSearch } from '../reading/useSearch';
import { EmptyState, ErrorState, LoadingState } from '../waiting/ContentState';
import { failureMessage } from '../waiting/failureMessage';

/** Stands below the results of a search: that there are none, why there are none, or that they are awaited. */
export function SearchOutcome({ search }: { search: ReturnType<typeof useSearch> }) {
  const { failure, retry, nothingFound, isLoading } = search;
  return (
    <>
      {failure && <ErrorState text={failureMessage(failure.reason)} onAction={retry} />}
      {nothingFound && (
        <NewsArea news={StringConstants.Errors.NoResultFound}>
          <EmptyState text={StringConstants.Errors.NoResultFound} />
        </NewsArea>
      )}
      {isLoading && <LoadingState />}
    </>
  );
}
