import { ChargeMode, SystemTest } from './commissioningTests';
import { product } from './product';
import {
  AccessingAdvancedFeatures,
  ThermostatAddWays,
  ThermostatAddWaysHalvern,
  ThermostatIdNotFound,
  ThermostatTypes,
  UpdateFirmware,
} from './thermostatHelp';

export const TesmorInstaller = {
  Title: 'job list',
  AddThermostatHelp: 'help',
  connectThermostat: 'Connect thermostat to cloud',
  requestAccess: 'request access',
  newJob: 'New Job',
  AddThermostatTypesHeading: 'What type of thermostat are you adding?',
  NavigationCard: {
    ApplyProfile: {
      Title: 'Apply Profile',
    },
    SetupWifi: {
      Title: 'Setup WiFi',
    },
    SystemProfiles: {
      Title: 'System Profiles',
    },
    Cloudcommission: {
      Title: 'Cloud Commissioning',
    },
  },
  ApplyProfiles: {
    FindInstalledEquipments: 'find installed equipment',
    SearchingDescription:
      'Based on the equipment, select from the list of compatible system profiles for this installation',
  },
  RemoteControl: {
    AccessLevel: {
      Full: 'Full',
    },
  },
  JobList: {
    NoJobsDesc1:
      'Jobs are used to track cloud commissioning of one or multiple thermostats at a single location.',
    NoJobsDesc2: 'Click the "+" in the top right corner to start a new job.',
  },
  jobComplete: {
    Title: 'Complete Job',
    Info1: `Job will be added to ${product} Cloud Services web portal.`,
    Info2: 'System details and reports can be viewed in the web portal.',
    Info3: 'You can add the customer at this time.',
    Info4: `We recommend helping your customer get the ${product} Home app and setup an account using their same email address .`,
    bottomDesp: 'Email homeowner report to customer',
    SecondaryTitle: 'Job Completed',
  },
  JobTask: {
    AddThermostat: 'Add thermostat to job',
    Description: 'Scan the bar code found on the box.',
    DontHaveBox: "Don't have the box?",
    ViewReport: 'View report',
    ReportDescription: 'A report has been generated',
    Tasks: 'Tasks',
  },
  ThermostatTypes,
  ThermostatAddWays,
  UpdateFirmware,
  ThermostatAddWaysHalvern,
  AccessingAdvancedFeatures,
  ThermostatIdNotFound,
  locationAlertTitle: {
    AlertInvalidAddressTitle: 'Invalid address',
    AlertInvalidCityTitle: 'Invalid city',
    AlertInvalidStateTitle: 'Invalid state',
    AlertInvalidCountryTitle: 'Invalid country',
    AlertInvalidZipTitle: 'Invalid zip code',
    AlertInvalidApartmentTitle: 'Invalid apartment name',
  },
  locationAlertDesc: {
    AlertInvalidAddressDescription: 'Please enter a valid address to continue.',
    AlertInvalidCityDescription: 'Please enter a valid city to continue.',
    AlertInvalidStateDescription: 'Please enter a valid state to continue.',
    AlertInvalidCountryDescription: 'Please enter a valid country to continue.',
    AlertInvalidZipDescription: 'Please enter a valid zip to continue.',
    AlertInvalidApartmentDescription: 'Please enter a valid apartment name.',
    AlertProcessingRequestAddLocationDescription: 'Processing, please try after some seconds.',
  },
  location: {
    AddLocation: 'Add location',
    EditLocation: 'Edit location',
    AddLocationDesc: 'Add the location where the system is installed.',
    EditLocationDesc: 'Edit the location where the system is installed.',
    Button: {
      UseGPSLocation: 'Use GPS Location',
      Continue: 'Continue',
      Save: 'Save',
    },
    NoOptions: 'No options available',
  },
  QrCode: {
    Title: 'add thermostat',
    QrCodeDesc: "Scan bar code using your phone's camera or manually enter thermostat ID or serial number.",
    ConnectedToZoneBoard: 'connected to a DIZ zone board',
    Permission: {
      Title: 'Permission to use camera',
      Description: 'We need your permission to use your camera',
      CameraNotAuthorized: 'Camera not authorized',
      ActivateCamera: 'Tap to activate camera',
      Dialog: {
        Title: 'Info',
        Message: 'Need camera permission',
      },
    },
    NeedHelp: 'Need help?',
    EnterDetails: 'enter ID or serial number',
    Zone1: 'zone 1',
  },
  zoneBoard: {
    Title: 'edit DIZ zone settings',
    description: 'Only one thermostat can be connected to zone 1 and communicate with the equipment.',
  },
  cloudCommissioning: {
    BeginSetUp: {
      Header: 'Begin setup on thermostat ',
      Description:
        'Power up the thermostat, choose equipment type, then continue to the setup screen\n\n Begin setup, go to “communication” and connect to the home WiFi network.',
    },
    WaitingToConnect: {
      Header: 'In the home wifi screen',
      Description: `Wait for the thermostat to connect to the ${product} Cloud.`,
    },
    RequestAccess: {
      Header: 'In the thermostat',
      Description:
        'Select the “allow” button to enable temporary remote access (3.5 hours) to the thermostat.',
    },
  },
  SystemTest,
  ChargeMode,
  CompleteJobInviteCustomer: {
    FirstName: 'First name',
    LastName: 'Last name',
    Email: 'Email',
  },
  CommissioningReports: {
    Title: 'commissioning report',
    Button: {
      ShareReport: 'Share Report',
      HomeOwnerReport: 'Homeowner',
      DealerReport: 'Dealer',
    },
    DefaultPagination: '0 of 0',
    ShareReportFailed: 'Send report failed..!',
    Header: 'Select a report to view:',
  },
  SystemProfile: {
    Title: 'System profile',
  },
  ApplyProfile: {
    Title: 'Apply Profile',
    ClimateProfileDesc: 'This is a climate optimised profile',
  },
  TextInputValidation: {
    RequiredLength: 'Length is required',
    MaxLength: 'Length can not exceed 100 feet',
    MaxLengthCCHP: 'Length can not exceed 150 feet',
    RequiredRefWeight: 'Refrigerant weight is required',
    RequiredFirstName: 'First name is required',
    RequiredLastName: 'Last name is required',
    RequiredEmail: 'Email is required',
  },
  Settings: {
    Dehumidification: 'DEHUMIDIFICATION',
    HeatAirflow: 'HEAT AIRFLOW SETTINGS',
    HeatCompressor: 'HEAT COMPRESSOR SETTINGS',
    EquipmentLockouts: 'EQUIPMENT LOCKOUTS',
    CoolCompressor: 'COOL COMPRESSOR SETTINGS',
    CoolAirflow: 'COOL AIRFLOW SETTINGS',
    HumAuxRelay: 'HUM/AUX RELAY',
    HeaterKit: 'HEATER KIT',
    AirHandler: 'Air Handler',
    Defrost: 'DEFROST SETTINGS',
  },
  SettingDisplayTitle: {
    PrioritizeEfficiency: 'prioritize efficiency',
    EnableAuxheatLockout: 'enable aux heat lockout',
  },
  ProfileApplied: {
    Description:
      'To finish setup and return to installer tools select “Back to Tools.”\n\nIf you have not configured the connection to WiFi and would like to, select “Connect to WiFi.”',
    BackToTools: 'Back to Tools',
    ConnectToWifi: 'Connect to WiFi',
  },
} as const;
