import { buildSettings } from '@/platform/settings';

export const Tools = {
  NoDevices: 'No devices to show',
  SystemProfiles: 'System Profiles',
  ToolsCard: {
    CloudCommissioning:
      'Create a tesmor installation, applying system profiles, running tests, and creating reports. (WiFi required.)',
    ApplyProfiles: 'Apply system profiles for equipment configurations without a WiFi connection.',
    SetupWifi: 'Connect a thermostat to a home WiFi network.',
    SystemProfiles: 'Create system profiles to apply optimized settings for equipment configurations.',
  },
  CloudCommissioningCard: {
    AxoLiteSmartThermostatNavigateText: 'Axo Lite Smart Thermostat',
    JobList: 'Job List',
  },
  SystemProfilesCard: {
    ViewProfileNavigateText: 'View Profiles',
  },
  SetupThermostat: {
    GettingStarted: {
      GettingStartedTitle: 'Getting Started',
      Description1: 'Cloud commissioning uses WiFi to connect to the thermostat.',
      FollowSteps: 'Follow these steps:',
      StartCommissioning: 'Start Commissioning',
      GettingStartedDescription2:
        'If a previously commissioned thermostat is disconnected from WiFi, due to a change of the router or password, you may need to reconnect to the network.',
      Step1: 'connect to thermostat',
    },
    ThermostatConnect: {
      StepITitle: 'In the thermostat',
      Point1: 'Press and hold the fan button for 5 seconds.',
      Point2:
        'When WIRELESS SETUP appears on the display, release the fan button and press the cooler button.',
      Point3: 'When AP MODE ACTIVE appears on the display, press the "Continue" button.',
      ContinueButton: 'Continue',
    },
    SystemProfile: {
      Title: 'System Profile',
      NewProfileTitle: 'New Profile',
      ProfileFromEquipment: 'profile from equipment',
      BasicDescription:
        'Based on the equipment select from the list of compatible system profiles for this installation.',
      SelectModels: 'Select models:',
      ProfileDetails: 'system profile details',
      NoProfiles: 'No profiles to show',
      TonToffFooter: 'Turn off temperature must be at least 3°F above turn on temperature',
      TonToffFooterCelsius: 'Turn off temperature must be at least 2°C above turn on temperature',
      deadbandOvercoolFooter:
        'The overcool value is overlayed on the deadband, increasing the range to maintain minimum cool/heat differential of atleast.',
      SendToThermostat: 'Send to Thermostat',
      UploadCompleteDescription1: 'System profile has been successfully sent to the thermostat.',
      UploadCompleteDescription2:
        'Complete the setup by configuring the connection to home WiFi and the cloud.',
      UploadCompleteDescription3:
        'If you have already connected to WiFi, or do not want to connect at this time, you can just finish the setup.',
      EquipmentType: {
        EquipmentType: 'equipment type',
      },
      IndoorUnit: 'indoor unit',
      OutdoorUnit: 'outdoor unit',
    },
    SelectWifi: {
      Network: 'Network',
      Disconnected: 'disconnected',
      Title: 'networks',
    },
    ConnectToWifi: {
      Title: 'Connect to home wifi',
      Description: 'Complete the setup by configuring the connection to home WiFi and the cloud.',
      SelectWifiTitle: 'Select a home wifi network:',
      SkipTitle: 'Skip Connection to WiFi ',
      SkipDescription:
        'If you have already connected to WiFi, or do not want to connect at this time, you can just finish the setup.',
    },
    WifiConnected: {
      Title: 'connect to home wifi',
      Description:
        'When the thermostat is connected to the WiFi network, the WiFi icon will appear on the display.',
      Done: 'Done',
      NotConnectedTitle: 'WiFi not connected?',
      NotConnectedDescription:
        'If you do not see the WiFi icon, but instead see just a dot ( • ) the thermostat was not connected to your WiFi network and you may need to try to connect again.',
      RetryConnection: 'Retry Connection to WiFi',
    },
    ConnectInstructions: {
      Important: 'Important',
      ReadAllSteps: 'Read all these steps before proceeding.',
      Step1: 'Leave this app and go to WiFi settings.',
      InMobileDevice: 'In mobile device settings',
      Step2: ` In WiFi settings select \bTHERMOSTAT_XXXX\b and enter \b${buildSettings.accessPointPassword}\b as the password.`,
      Step3: 'When connected to THERMOSTAT_XXXX, leave mobile device settings.',
      Step4: 'Return to the app and continue to the next step.',
      Continue: 'Continue',
    },
    FinalizeSetup: {
      Title: 'Finalize Setup',
      Description1: 'Connect the thermostat to the home WiFi network that you selected.',
      ConnectToWifi: 'Connect Thermostat to WiFi',
      Description2:
        'When the thermostat is connected to the WiFi network, the WiFi icon will appear on the display.',
      Description3: 'You can review the thermostat settings before you connect.',
      SkipDescription1:
        'The thermostat will leave access point mode without connecting to a home WiFi network.',
      SkipConnectToWifi: 'Finish Without WiFi',
      SkipDescription2: 'You can review the thermostat settings before you finish.',
      ReviewSettings: 'Review Settings',
    },
  },
  WifiSetup: {
    Configure: 'Connect to WiFi',
    BackToTools: 'Back to Tools',
  },
  EuipmentSettings: {
    Title: 'Equipment',
  },
  ProfileSettings: {
    OtherName: 'Enter other name',
    HPLockout: 'Heat Pump Lockout',
    EnableHPLockout: 'enable heat pump lockout',
    EnableAuxHeatLockout: 'enable aux heat lockout',
    HPLockBelowTemp: 'Lockout heat pump below this temperature',
    AuxHeatLockout: 'Aux Heat Lockout',
    AXLockoutBelow: 'Lockout aux heat below this temperature',
    MustBeAtLeast: 'Must be at least',
    BelowAuxHeatLockout: 'below aux heat lockout temperature.',
    AboveHeatPumpLockout: 'above heat pump lockout temperature.',
  },
  SaveProfile: {
    SaveProfileTitle: 'Save Profile',
    AddNameDescription: 'Add name and description',
    ProfileCreationSuccessText: 'Profile created successfully!',
    ProfileUpdationSuccessText: 'Profile updated successfully!',
    RequiredProfileName: 'Profile name is mandatory',
    ProfileSaveError: 'Error occured while saving the data, please try again',
  },
  DeleteProfile: {
    ProfileDeletionSuccessText: 'Profile deleted successfully!',
    ProfileDeleteError: 'Error occured while deleting the data, please try again',
  },
  SelectEquipment: {
    Title: 'Select equipment type: ',
    OtherOption: 'other',
    SelectUnitType: 'select unit type:',
  },
  WifiConfigure: {
    NetworkList: {
      Description: 'Select a network to connect to the thermostat.',
    },
    PasswordConnect: {
      Title: 'Unsecured Network',
      Description: 'Password must be a minimum of eight characters.',
      Description1: 'Enter password and connect.',
      PasswordPlaceholder: 'password',
      Save: 'Save',
      Connect: 'Connect',
      Confirmation: 'Are you sure you want to continue?',
      WifiAccessDesc:
        'By connecting this device to WiFi, you agree to the terms linked below, and you agree Tovrel may collect and process your information as described in those terms.',
    },
    NetworkConnected: {
      Decsription: 'Complete the setup by configuring the connection to home WiFi and the cloud',
      NetworkName: 'Network',
      WifiConfiguredCheck: 'WiFi configured',
    },
  },
  DownloadedFiles: {
    TovrelData: 'tovrelData.json',
    TovrelBluetoothData: 'tovrelBluetoothData.json',
    FirmwareVersion: 'firmwareVersion.json',
  },
} as const;
