import { AlertType, type AlertData } from './types';

/** What a screen holds while it shows no alert. */
export const initialAlertData: AlertData = Object.freeze({
  title: '',
  description: '',
  positiveButtonText: '',
});

// Update prompts

export const forceUpdateAlertData: AlertData = {
  title: 'Upgrade to continue',
  description: 'To continue with app, please update to latest version!',
  positiveButtonText: 'Update',
  alertType: AlertType.forceUpdate,
};

export const optionalUpdateAlertData: AlertData = {
  title: 'New Version Available',
  description: 'There is a new version available for download! Please update the app for new features.',
  positiveButtonText: 'Update',
  negativeButtonText: 'Skip',
  alertType: AlertType.optionalUpdate,
};

// Set-up over the access point

export const unsecureNetworkAlertData: AlertData = {
  title: 'Unsecured Network',
  description:
    'This wifi network is not secured with a password. Connecting could present a security risk by exposing your network traffic to others.\nAre you sure you want to continue?',
  positiveButtonText: 'Continue',
  negativeButtonText: 'Cancel',
};

export const noNetworkFoundAlertData: AlertData = {
  title: 'No Networks Found',
  description: 'Check that local network router is connected to power and within range.',
  positiveButtonText: 'Scan Again',
  negativeButtonText: 'Cancel',
};

export const thermostatNotAPAlertData: AlertData = {
  title: 'Thermostat May Not Be In WiFi Access Point Mode.',
  description:
    'To continue, repeat the previous steps and confirm that the thermostat is is displaying WIRELESS SETUP and then press the cooler button.',
  positiveButtonText: 'OK',
};

export const failedToScanErrorAlertData: AlertData = {
  title: 'Thermostat connection error',
  description:
    'Unable to establish a connection with the thermostat WIFI access point. Please confirm connection to THERMOSTAT_XXXX in mobile device settings.',
  positiveButtonText: 'OK',
};

export const cannotConnectAPInstScreenAlertData: AlertData = {
  title: "Can not connect to thermostat's access point",
  description:
    "Sorry, we are not able to connect to the thermostat. Connect to the thermostat's Wifi access point using your mobile device settings.",
  positiveButtonText: 'OK',
  alertType: AlertType.cannotConnectAPInstScreenAlertData,
};

export const locationServicesOffAlertData: AlertData = {
  title: '',
  description: 'Turn on location services to allow "Cloud Service" to determine your location.”',
  positiveButtonText: 'Open Settings',
  negativeButtonText: 'Cancel',
  alertType: 'locationServices',
};

export const locationAccessNotAllowedAlertData: AlertData = {
  title: '',
  description: 'Enable location service access to allow "Cloud Service" to determine your location.',
  positiveButtonText: 'Open Settings',
  negativeButtonText: 'Cancel',
  alertType: 'locationAccess',
};

export const wifiServicesOffAlertData: AlertData = {
  title: 'Error',
  description: 'Turn on wifi services to allow "Cloud Service" to connect to the thermostat\'s network.',
  positiveButtonText: 'Open Settings',
  negativeButtonText: 'Cancel',
  alertType: 'wifiServices',
};

export const wifiPasswordMinimumLengthAlertData: AlertData = {
  title: 'Invalid Password',
  description: 'Password must be a minimum of eight characters',
  positiveButtonText: 'OK',
};

export const localNetworkPermissionDeniedAlertData: AlertData = {
  title: 'No Network Found',
  description:
    'Check that your router is powered and in range, and allow local network access in your app settings.',
  positiveButtonText: 'Open Settings',
  negativeButtonText: 'Cancel',
  actionButtonText: 'Scan Again',
  alertType: AlertType.localNetworkServices,
};

export const connectThermostatAlertData: AlertData = {
  title: 'For best connection to thermostat',
  description:
    'Confirm that WiFi is enabled in your mobile phone settings, and keep your mobile device within 2 feet from the thermostat to insure a good connection to the WiFi access point.',
  positiveButtonText: 'OK',
};

export const supportedEquipmentAlertData: AlertData = {
  title: 'Supported equipment',
  description:
    'All variations of QAV, QAV-E, Orvik S, and Halvern SD are only supported, NO other equipments are supported.',
  positiveButtonText: 'OK',
  alertType: AlertType.equipmentSupported,
};

export const failedToUploadAlertData: AlertData = {
  title: 'Failed to upload profile',
  description: 'Check that local network router is connected to power and within range.',
  positiveButtonText: 'OK',
  alertType: 'profileUploadFailed',
};

// System profiles and the settings editor

export const systemProfileUploadFailedAlertData: AlertData = {
  title: 'Profile Upload Failed',
  description: '',
  positiveButtonText: 'OK',
  alertType: AlertType.systemProfileUpload,
};

export const systemProfileUploadSuccessfulAlertData: AlertData = {
  title: 'Profile Successfully Applied',
  description: '',
  positiveButtonText: 'OK',
  alertType: AlertType.systemProfileUpload,
};

export const editedSystemProfileUploadSuccessfulAlertData: AlertData = {
  title: 'Profile Successfully Applied',
  description: 'Do you want to save your changes into a new, custom profile?',
  positiveButtonText: 'Save',
  negativeButtonText: 'No Thanks',
  alertType: AlertType.systemProfileUploadWithEdits,
};

export const applyProfileBackOptionAlertData: AlertData = {
  title: 'Alert',
  description: 'Returning to the equipment list will reset all changes. Would you like to continue?',
  positiveButtonText: 'Yes',
  negativeButtonText: 'No',
  alertType: AlertType.applyProfileBackOption,
};

export const failedToFetchProfilesAlertData: AlertData = {
  title: 'Error',
  description: 'Something went wrong. Failed to fetch Current and Climate optimized profiles',
  positiveButtonText: 'OK',
  alertType: AlertType.failedToFetchProfiles,
};

// Cloud commissioning

export const failedToFetchJobsAlertData: AlertData = {
  title: 'Fetch jobs failed',
  description: 'Unable to fetch jobs.',
  positiveButtonText: 'OK',
  alertType: AlertType.jobsListFailure,
};

export const deleteJobAlertData: AlertData = {
  title: 'Delete Job',
  description: 'Are you sure you want to delete this job?',
  positiveButtonText: 'Yes',
  negativeButtonText: 'No',
  alertType: AlertType.deleteJob,
};

export const deleteJobFailedAlertData: AlertData = {
  title: 'Delete Job Failed',
  description: 'Unable to delete job.',
  positiveButtonText: 'OK',
  alertType: AlertType.deleteJobFailure,
};

export const deleteTaskAlertData: AlertData = {
  title: 'Thermostat Delete',
  description: 'Are you sure you want to delete?',
  positiveButtonText: 'Yes',
  negativeButtonText: 'No',
  alertType: AlertType.deleteTask,
};

export const deleteJobThermostatFailedAlertData: AlertData = {
  title: 'Delete Job Thermostat Failed',
  description: 'Unable to delete job thermostat.',
  positiveButtonText: 'OK',
  alertType: AlertType.deleteJobThermostatFailure,
};

export const cameraPermissionAlertData: AlertData = {
  title: 'Camera Permission Required',
  description: 'Please provide camera permission to scan the QR code.',
  positiveButtonText: 'Open Settings',
  negativeButtonText: 'Cancel',
};

export const thermostatNotFoundAlertData: AlertData = {
  title: 'Thermostat not found',
  description:
    'The information entered was not valid.\n\nIf you need help finding the thermostat ID or\nserial number click view help',
  positiveButtonText: 'Try Again',
  negativeButtonText: 'View Help',
};

export const thermostatPresentAlertData: AlertData = {
  title: 'Thermostat ID present',
  description: 'Thermostat ID already present in job. Please try with different ID.',
  positiveButtonText: 'OK',
};

export const locationPermissionRequestAlertData: AlertData = {
  title: 'Location Permission Required',
  description: 'Please enable location services for this app.',
  positiveButtonText: 'Open Settings',
  negativeButtonText: 'Cancel',
  alertType: AlertType.locationPermissionRequest,
};

export const locationPermissionDeniedAlertData: AlertData = {
  title: 'Location Permission Denied',
  description: 'Unable to get Location details, Please make sure location service is enabled and try again.',
  positiveButtonText: 'Open Settings',
  negativeButtonText: 'Cancel',
  alertType: AlertType.locationPermissionDenied,
};

export const locationErrorAlertData: AlertData = {
  title: 'Location Services Error',
  description:
    'Could not retrieve your current location. Please check your location permission and make sure your location service is turned on.',
  positiveButtonText: 'OK',
};

export const noAddressFoundAlertData: AlertData = {
  title: 'No Address found for this location',
  description: 'Please enter location manually.',
  positiveButtonText: 'OK',
};

export const thermostatOfflineAlertData: AlertData = {
  title: 'Thermostat Offline',
  description: 'Connect to home wifi process failed, Please try again',
  positiveButtonText: 'OK',
  alertType: AlertType.thermostatOffline,
};

export const thermostatRemoteAccessDeclinedAlertData: AlertData = {
  title: 'Remote Access',
  description: 'Sorry, the customer decline to provide access. Please try again',
  positiveButtonText: 'Cancel',
  alertType: AlertType.remoteAccessDeclined,
};

export const thermostatNotCommissionedAlertData: AlertData = {
  title: 'Access Request Not Delivered',
  description:
    'The thermostat must be in the commissioning 5 steps, dealer edit mode, in order to request access. Tap “Retry” after entering the dealer edit mode. Go to settings > dealer edit > enter code.',
  positiveButtonText: 'Retry',
  negativeButtonText: 'Cancel',
  alertType: AlertType.thermostatNotCommissionedAlertData,
};

export const equipmentSetupNotReadyAlertData: AlertData = {
  title: 'Searching for equipment',
  description:
    'Please allow up to 10 minutes for thermostat to detect and populate equipment. \n\n  Select "Wait" to stay on screen and wait for equipment to populate. Select "Cancel" to go back to tools.',
  positiveButtonText: 'Wait',
  negativeButtonText: 'Cancel',
  alertType: 'equipmentReadyAlert',
};

export const equipmentSetupSearchingAlertData: AlertData = {
  title: 'Searching for equipment',
  description:
    'Please allow up to 10 minutes for thermostat to detect and populate equipment. \n\n  Select "Wait" to stay on screen and wait for equipment to populate. Select "Cancel" to go back to task list.',
  positiveButtonText: 'Wait',
  negativeButtonText: 'Cancel',
  alertType: 'equipmentSearchingAlert',
};

export const equipmentNotSupportedAlertData: AlertData = {
  title: 'Equipment Not Supported',
  description:
    'The equipment connected to this thermostat is not currently supported for cloud commissioning. The thermostat will be removed from the current job.',
  positiveButtonText: 'OK',
  alertType: 'equipmentSearchingAlert',
};

export const limitedEquipmentSupportedAlertData: AlertData = {
  title: 'Equipment Not Supported',
  description: 'This equipment combination only supports the apply profile feature.',
  positiveButtonText: 'OK',
  alertType: 'limitedEquipmentSupportedAlert',
};

export const outdoorTemperatureOutOfRangeAlertData: AlertData = {
  title: 'Outdoor ambient temperature is out of range',
  description:
    'Outdoor ambient temperature must be between 65°F - 105°F. \n\nSee system test for trim charge calculation, then weigh in charge per IO manual.',
  positiveButtonText: 'Go to System Test',
  negativeButtonText: 'Cancel',
  alertType: AlertType.outdoorTemperatureOutOfRange,
};

export const completeJobAlertData: AlertData = {
  title: 'Job Complete',
  description: 'Not able to complete the job. Please try again.',
  positiveButtonText: 'OK',
  alertType: AlertType.completeJobSuccess,
};

export const completeJobInviteCustomerAlertData: AlertData = {
  title: 'Job Complete Invite Home Owner',
  description: 'Not able to invite home owner. Please try again.',
  positiveButtonText: 'OK',
  alertType: AlertType.completeJobInviteCustomerFailure,
};

// Commissioning tests

export const systemTestSuccessfulAlertData: AlertData = {
  title: 'Passed System Test',
  description: 'System meets minimum requirements.',
  positiveButtonText: 'Continue',
  alertType: AlertType.systemTestSuccess,
};

export const systemTestFailAlertData: AlertData = {
  title: 'System Test Failed',
  description: 'System test is failed with error.',
  positiveButtonText: 'Continue',
  alertType: AlertType.systemTestFailure,
};

export const systemTestStopAlertData: AlertData = {
  title: 'System Test Stopped',
  description: 'System test was stopped on the thermostat.',
  positiveButtonText: 'Continue',
  alertType: AlertType.systemTestStopped,
};

export const systemTestIsRunningAlert: AlertData = {
  title: 'System test is running',
  description: 'System test is running, please wait for it to complete.',
  positiveButtonText: 'OK',
};

export const thermostatOfflineTestAlertData: AlertData = {
  title: 'Thermostat has gone offline',
  description: 'Reconnect and try again.',
  positiveButtonText: 'OK',
  alertType: AlertType.thermostatOffline,
};

export const thermostatRemoteAccessFailedAlertData: AlertData = {
  title: 'Thermostat Remote Access',
  description: 'Not able to set proper access, Please try again',
  positiveButtonText: 'OK',
  alertType: AlertType.thermostatRemoteAccessFailed,
};

export const eqNotSupportedTestAlertData: AlertData = {
  title: 'Equipment not supported',
  description: 'This feature is not supported by this equipment.',
  positiveButtonText: 'OK',
};

export const UpdateZoneBoardFailedAlertData: AlertData = {
  title: 'DIZ Zone Settings Update',
  description:
    'Not able to update the DIZ zone settings, Please make sure the thermostat is online and has remote access and try again.',
  positiveButtonText: 'OK',
};

export const trimChartCalculationNotAvailableAlertData: AlertData = {
  title: 'Trim Charge Calculation Not Available',
  description:
    'Required Trim Charge calculation currently not available. Please refer to the installation manual for instructions on how to calculate the required trim charge.',
  positiveButtonText: 'Continue',
  alertType: AlertType.trimChartCalculationNotAvailable,
};

export const subcoolOutOfRangeAlertData: AlertData = {
  title: 'Charge not verified',
  description: 'Subcool is out of range.',
  warningStatement: 'Are you sure you want to stop verification?',
  positiveButtonText: 'Yes',
  negativeButtonText: 'No',
  alertType: AlertType.subcoolOutOfRange,
};

export const stopChargeVerificationAlertData: AlertData = {
  title: 'Stop Verification',
  description: '',
  warningStatement: 'Are you sure you want to stop verification?',
  positiveButtonText: 'Yes',
  negativeButtonText: 'No',
  alertType: AlertType.stopChargeVerification,
};

export const generatingReportAlertData: AlertData = {
  title: 'Generating Report',
  description: 'Dealer Commissioning Report will be created as you exit the charge mode.',
  positiveButtonText: 'Continue',
  alertType: AlertType.generatingReport,
};

export const chargeVerificationStoppedAlertData: AlertData = {
  title: 'Charge verification stopped',
  description:
    'Charge verification has been stopped at the thermostat. Restart charge verification when ready, and do not adjust values at the thermostat.',
  positiveButtonText: 'OK',
  alertType: AlertType.chargeVerificationStopped,
};

export const chargeVerificationSystemTestFailedAlertData: AlertData = {
  title: 'Charge Verification Stopped',
  description:
    'Charge Verification has stopped due to System Test failure. Please inspect the equipment for faults.',
  positiveButtonText: 'OK',
  alertType: AlertType.chargeVerificationSystemTestFailed,
};

export const chargeVerificationFailedGenericErrorAlertData: AlertData = {
  title: 'Charge verification failed to stop',
  description:
    'Charge verification failed to stop at the thermostat. Please retry, and do not adjust values at the thermostat.',
  positiveButtonText: 'OK',
  alertType: AlertType.chargeVerificationFailedGenericError,
};

export const chargeVerificationNotRunningAlertData: AlertData = {
  title: 'Charge verification stopped.',
  description: 'Charge verification is no longer running.',
  positiveButtonText: 'OK',
  alertType: AlertType.chargeVerificationNotRunning,
};

// Several flows

export const genericFailureAlertData: AlertData = {
  title: 'Error',
  description: 'Something went wrong, Please try again.',
  positiveButtonText: 'OK',
  alertType: AlertType.genericFailure,
};

export const networkErrorAlertData: AlertData = {
  title: 'Network Error',
  description: 'It appears your mobile device has an unstable internet connection.',
  positiveButtonText: 'OK',
  alertType: AlertType.networkError,
};

/** Names the thermostat whose access point the installer has to join. */
export function getThermostatRemoteAccessFailedAlertData(serialNumber?: string | null): AlertData {
  return {
    ...thermostatRemoteAccessFailedAlertData,
    description: `We were unable to establish remote access. You must connect to the access point of the thermostat with serial number: ${serialNumber ?? 'XXXXXXXXXX'}. Please verify thermostat information. The serial number can be found on the box or on the back of the thermostat.`,
  };
}
