/** The kinds by which screens tell alerts apart. */
export const AlertType = {
  deleteJob: 'deleteJob',
  deleteTask: 'deleteTask',
  deleteJobFailure: 'deleteJobFailure',
  systemTestSuccess: 'systemTestSuccess',
  systemTestFailure: 'systemTestFailure',
  systemTestStopped: 'systemTestStopped',
  generatingReport: 'generatingReport',
  chargeModeFailure: 'chargeModeFailure',
  chargeVerificationStopped: 'chargeVerificationStopped',
  chargeVerificationFailedGenericError: 'chargeVerificationFailedGenericError',
  subcoolOutOfRange: 'subcoolOutOfRange',
  stopChargeVerification: 'stopChargeVerification',
  jobsListFailure: 'jobsListFailure',
  deleteJobThermostatFailure: 'deleteJobThermostatFailure',
  genericFailure: 'genericFailure',
  thermostatOffline: 'thermostatOffline',
  completeJobSuccess: 'completeJobSuccess',
  systemProfileUpload: 'systemProfileUpload',
  systemProfileUploadWithEdits: 'systemProfileUploadWithEdits',
  locationPermissionDenied: 'locationPermissionDenied',
  locationPermissionRequest: 'locationPermissionRequest',
  wifiDisconnectedFailedToScanThermostat: 'wifiDisconnectedFailedToScanThermostat',
  completeJobInviteCustomerFailure: 'inviteCustomerFailure',
  remoteAccessDeclined: 'remoteAccessDeclined',
  thermostatRemoteAccessFailed: 'thermostatRemoteAccessFailed',
  cannotConnectAPAlertData: 'cannotConnectAPAlertData',
  cannotConnectAPInstScreenAlertData: 'cannotConnectAPInstScreenAlertData',
  applyProfileBackOption: 'applyProfileBackOption',
  failedToFetchProfiles: 'failedToFetchProfiles',
  thermostatNotCommissionedAlertData: 'thermostatNotCommissionedAlertData',
  localNetworkServices: 'localNetworkServices',
  forceUpdate: 'forceUpdate',
  optionalUpdate: 'optionalUpdate',
  failedToUpload: 'failedToUpload',
  outdoorTemperatureOutOfRange: 'outdoorTemperatureOutOfRange',
  trimChartCalculationNotAvailable: 'trimChartCalculationNotAvailable',
  chargeVerificationNotRunning: 'chargeVerificationNotRunning',
  networkError: 'networkError',
  chargeVerificationSystemTestFailed: 'chargeVerificationSystemTestFailed',
  equipmentSupported: 'equipmentSupported',
} as const;
export type AlertType = (typeof AlertType)[keyof typeof AlertType];

type OtherKind =
  | 'locationServices'
  | 'locationAccess'
  | 'wifiServices'
  | 'profileUploadFailed'
  | 'equipmentReadyAlert'
  | 'equipmentSearchingAlert'
  | 'limitedEquipmentSupportedAlert';

export interface AlertData {
  /** Empty when the alert has no title line. */
  readonly title: string;
  readonly description: string;
  readonly positiveButtonText: string;
  readonly negativeButtonText?: string;
  readonly actionButtonText?: string;
  readonly warningStatement?: string;
  readonly alertType?: AlertType | OtherKind;
}
