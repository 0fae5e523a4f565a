export const ThermostatTypes = {
  TovrelAxoPlus: 'Tovrel Axo+',
  TovrelAxoTouch: 'Tovrel Axo Touch',
  Orvik: 'Orvik',
  HalvernKVTR: 'Halvern KVTR',
} as const;

export const ThermostatAddWays = {
  Title: 'Thermostats can be added in four ways:',
  Way1: '•  scan the bar code found on box',
  Way2: '•  manually enter ID or serial number',
  Way3: '•  scan bar code in thermostat',
  Way4: '•  scan the bar code on back of thermostat ',
  BarcodeInScreen: 'Bar code in thermostat screens',
  BarCodeInScreenDesc1:
    'Uncommissioned thermostats with the latest firmware will display the bar code by selecting “thermostat ID” in the initial setup screen.',
  BarCodeInScreenDesc2:
    'Commissioned thermostats with the latest firmware have a link to display the bar code in homeowner settings / thermostat..',
  UpdateFirmware: 'Need to update firmware?',
} as const;

export const UpdateFirmware = {
  Title: 'Updating firmware for first installation',
  Instruction1:
    'To update firmware in a new thermostat for install you must first connect to a WiFi network and to the Tovrel Axo Cloud.',
  StepsTitle: 'Follow these steps in setup:',
  Step1: '• select communication',
  Step2: '• select wifi network',
  Step3: '• enter password and connect',
  Instruction2:
    "When connected to the cloud the system will check the thermostat's firmware version, and if needed download and update the firmware, rebooting the thermostat.",
  UpdatingPrevious: 'Updating previously installed thermostat',
  UpdatingPrevDesc1:
    'Commissioned thermostats will display the software version in homeowner settings / thermostat.',
  UpdatingPrevDesc2: 'A “check for update” button is on the bottom of the screen.',
} as const;

export const ThermostatAddWaysHalvern = {
  Title: 'Thermostats can be added in three ways:',
  Way1: '• scan the bar code found on box',
  Way2: '• manually enter ID or serial number',
  Way3: '• scan the bar code on  back of thermostat',
  FindingInfo: 'Finding information in thermostat',
  FindingInfoDesc: "Thermostat ID can be found in the thermostat's advanced features screens.",
  HowAccessAdvFeatures: 'How do I access advanced features?',
} as const;

export const AccessingAdvancedFeatures = {
  Slide1: {
    Title: 'Accessing advanced features',
    Desc1: 'Place the thermostat in the OFF mode.',
    Desc2:
      'Press and hold MODE and COOLER (down) buttons for 5 seconds, then press MODE to access advanced feature screens.',
  },
  Slide2: {
    Title: 'Accessing advanced features',
    Desc1: 'All icons will appear on the display.',
    Desc2: 'Press the MODE button to advance through screens.',
  },
  Slide3: {
    Title: 'Press the MODE button seven times to display the thermostat ID screen.',
    Desc1: 'Thermostat QRX number is displayed in the upper left. It cycles through the following:',
    Desc2: 'STAT ID\nQRX-100\n023456',
  },
  Slide4: {
    Title: 'Exiting advanced features',
    Desc1:
      'At any time pressing and holding the MODE and COOLER (down) buttons for 5 seconds will exit advanced features and return to the main screen.',
  },
} as const;

export const ThermostatIdNotFound = {
  Title: 'Thermostat serial number not found?',
  Instruction1:
    'Sometimes, when scanning a bar code, or manually entering a serial number, a matching thermostat ID is not found in the database.',
  Instruction2: 'Alternatively, the thermostat ID can be found in the thermostat screens.',
  FindingIdTitle: 'How do I find the ID in a thermostat?',
} as const;
