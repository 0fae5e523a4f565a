/*
 * Turns the current stage into a loading view, an alert or nothing, and sends the user's answer
 * back as a signal. The texts come from the two tables in notices.
 */
import { Alert } from '@/components/common/alerts/Alert';
import { useBackAction } from '@/components/common/navigation/useBackAction';
import { LoadingComponent } from '@/components/common/waiting/LoadingComponent';
import { useFlowSelector } from '@/flow';
import { sinceWhen } from '../sinceWhen';
import { alertOf, busyTexts } from './notices';
import type { Verification } from './useVerification';

/** What the verification says over the content of its screen. The header above stays free: it is the way out. */
export function VerificationNotices({ stage, since, send }: Verification) {
  const serialNumber = useFlowSelector(({ job }) => job.currentTask.serial_number);
  const alert = stage && alertOf(stage, serialNumber);
  const isSearching = stage === 'searchingEquipment';
  // Without a negative button there is nothing to cancel, so the back action gets no handler
  // either.
  const cancel = alert?.negativeButtonText ? () => send('cancelled') : undefined;
  // Being a hook, it has to run on every render, hence before the early returns below.
  useBackAction(cancel);

  // No stage has both a busy text and an alert, so this order hides no alert.
  const busyText = stage && busyTexts[stage];
  if (busyText) return <LoadingComponent spinner loadingText={busyText} />;
  if (!alert) return null;
  return (
    <Alert
      {...alert}
      visible
      smallAlert={stage === 'onlyProfilesSupported'}
      warningText={isSearching ? sinceWhen(since) : undefined}
      positiveButtonLoading={isSearching}
      onPressPositive={() => send('confirmed')}
      onPressNegative={cancel}
    />
  );
}
