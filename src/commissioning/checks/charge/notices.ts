import {
  chargeVerificationFailedGenericErrorAlertData,
  chargeVerificationNotRunningAlertData,
  genericFailureAlertData,
  networkErrorAlertData,
  systemTestIsRunningAlert,
} from '@/components/common/alerts/catalogue';
import type { AlertData } from '@/components/common/alerts/types';
import { StringConstants } from '@/constants/strings';

const { Errors } = StringConstants;

const failure = (description: string): AlertData => ({ ...genericFailureAlertData, description });

const startFailures: Readonly<Record<string, AlertData | undefined>> = {
  [Errors.NetworkRequestFailed]: networkErrorAlertData,
  [Errors.VerifyChargeFailed]: failure(Errors.ChargeVerificationFailed),
  [Errors.NotAbleToStartVerifyCharge]: failure(Errors.UnableToStartVerifyCharge),
  [Errors.VerifyChargeIsRunning]: failure(Errors.ChargeVerificationRunning),
  [Errors.ThermostatIsOffline]: failure(Errors.ThermostatIsOffline),
  [Errors.SystemTestRequired]: failure(Errors.SystemTestRequired),
  [Errors.SystemTestIsRunning]: systemTestIsRunningAlert,
};

const endFailures: Readonly<Record<string, AlertData | undefined>> = {
  [Errors.NetworkRequestFailed]: networkErrorAlertData,
  [Errors.ChargeVerificationNotRunning]: chargeVerificationNotRunningAlertData,
  [Errors.InvalidThermostatId]: genericFailureAlertData,
  [Errors.InvalidVerifyChargeId]: genericFailureAlertData,
  [Errors.GenericError]: genericFailureAlertData,
};

/** Why a verification of the charge has not started. */
export const startFailure = ({ message }: Error): AlertData =>
  startFailures[message] ?? genericFailureAlertData;

/** Why it has not ended. */
export const endFailure = ({ message }: Error): AlertData =>
  endFailures[message] ?? chargeVerificationFailedGenericErrorAlertData;
