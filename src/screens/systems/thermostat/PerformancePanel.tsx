import { lazyComponent, type Retry } from '@/components/common/navigation/lazyComponent';
import { ErrorState, LoadingState } from '@/components/common/waiting/ContentState';
import { StringConstants } from '@/constants/strings';

/** The place of a thermostat's performance chart, whose code loads apart from the rest of the screen. */
export const Performance = lazyComponent(
  () => import('@/reports/charts/Performance'),
  'Performance',
  ({ onRetry }: Retry) =>
    onRetry ? (
      <ErrorState text={StringConstants.Errors.InternetError} actionText="Try Again" onAction={onRetry} />
    ) : (
      <LoadingState />
    ),
);
