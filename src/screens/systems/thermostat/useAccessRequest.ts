import { useState } from 'react';
import { answerOrFound } from '@/api/lostAnswer';
import { ThermostatService } from '@/api/services';
import { useAttempt } from '@/components/common/sending/useAttempt';
import { failureMessage } from '@/components/common/waiting/failureMessage';
import { StringConstants } from '@/constants/strings';
import { DEFAULT_ALERT_TIMEOUT, TOAST_TIMEOUT_100 } from '@/constants/timeouts';
import { feedback } from '@/platform/feedback';
import { losesAnswer } from '@/platform/graphql';
import { mayEdit } from '@/remoteControl/access';
import { showAlert } from '@/utils/common';
import { texts } from './texts';

const { access } = texts;
const warn = (text: string) => showAlert(text, DEFAULT_ALERT_TIMEOUT);

/** A code is good for one time only: when its answer got lost, the access itself tells. */
const verifyAccessCode = (id: string, code: string) =>
  answerOrFound(ThermostatService.verifyAccessCode(id, code), async () => {
    const { access_level } = await ThermostatService.getThermostatDetails(id);
    return mayEdit(access_level) || undefined;
  });

/** Asks the homeowner for two hours of access: a code goes out by e-mail, and comes back by phone. */
export function useAccessRequest(thermostatId: string, onGranted: () => void) {
  const { isBusy, attempt } = useAttempt();
  /** Where the code went, while it is awaited. */
  const [codeEmail, setCodeEmail] = useState<string>();

  const requestAccess = () =>
    attempt(
      async () => {
        const { ambrix_email } = await ThermostatService.requestAccess(thermostatId);
        setCodeEmail(ambrix_email ?? '');
      },
      { done: access.codeSent, failed: () => access.codeNotSent, warn, toastDelay: TOAST_TIMEOUT_100 },
    );

  const openRequestAccessModal = () =>
    feedback.alert(access.title, access.explanation, [
      { text: access.sendCode, onPress: () => void requestAccess() },
      { text: StringConstants.Alert.ButtonTitle.Cancel, style: 'cancel' },
    ]);

  /** Completes with whether the code was right. */
  const verifyThermostatAccessCode = async (code: string): Promise<boolean> => {
    const isGranted = await attempt(() => verifyAccessCode(thermostatId, code), {
      // A right code must not be called wrong for want of a network.
      failed: (failure) => (losesAnswer(failure) ? failureMessage(failure) : access.invalidCode),
      warn,
    });
    if (isGranted) {
      setCodeEmail(undefined);
      onGranted();
    }
    return isGranted;
  };

  return {
    isBusy,
    codeEmail,
    openRequestAccessModal,
    verifyThermostatAccessCode,
    cancel: () => setCodeEmail(undefined),
  };
}
