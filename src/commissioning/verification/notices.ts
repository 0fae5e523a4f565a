/*
 * Maps stages to what the user reads over the screen: loading texts for short requests, alerts for
 * problems and questions. A stage in neither table, such as awaitingAccess, shows no notice. The
 * tables share no stage, and a new one belongs in one of them at most, because the loading text
 * would win over the alert.
 */
import {
  deleteJobThermostatFailedAlertData,
  equipmentNotSupportedAlertData,
  equipmentSetupSearchingAlertData,
  genericFailureAlertData,
  getThermostatRemoteAccessFailedAlertData,
  limitedEquipmentSupportedAlertData,
  outdoorTemperatureOutOfRangeAlertData,
  thermostatNotCommissionedAlertData,
  thermostatOfflineAlertData,
  thermostatRemoteAccessDeclinedAlertData,
} from '@/components/common/alerts/catalogue';
import type { AlertData } from '@/components/common/alerts/types';
import { StringConstants } from '@/constants/strings';
import type { Stage } from './machine';

const { Loader } = StringConstants;

/** What is said over the screen while a short answer is awaited. */
export const busyTexts: { readonly [Name in Stage]?: string } = {
  verifying: Loader.VerifyThermostat,
  requestingAccess: Loader.RequestAccess,
  removingThermostat: Loader.Delete,
  settlingZones: Loader.Loading,
};

/** What the user is told or asked; the positive button confirms, the negative one cancels. */
export const alertOf = (stage: Stage, serialNumber?: string | null): AlertData | undefined =>
  stage === 'requestNotDelivered' ? getThermostatRemoteAccessFailedAlertData(serialNumber) : alerts[stage];

/**
 * requestNotDelivered is absent because its alert is built with the serial number, in alertOf.
 * equipmentMissing and searchingEquipment share one alert, so it stays up when the search begins.
 * The table is defined after alertOf, which works because it is read only when that function is
 * called, so not while this module loads.
 */
const alerts: { readonly [Name in Stage]?: AlertData } = {
  offline: thermostatOfflineAlertData,
  notInDealerMode: thermostatNotCommissionedAlertData,
  accessDeclined: thermostatRemoteAccessDeclinedAlertData,
  equipmentMissing: equipmentSetupSearchingAlertData,
  searchingEquipment: equipmentSetupSearchingAlertData,
  onlyProfilesSupported: limitedEquipmentSupportedAlertData,
  notSupported: equipmentNotSupportedAlertData,
  removalFailed: deleteJobThermostatFailedAlertData,
  outdoorsOutOfRange: outdoorTemperatureOutOfRangeAlertData,
  failed: genericFailureAlertData,
};
