import { product } from './product';

export const SystemTest = {
  RunSystemTestHeading: 'system test',
  CalculateCharge: 'calculate charge',
  Calculate: 'Calculate',
  Recalculate: 'Recalculate',
  Continue: 'Continue',
  RunTest: 'Run Test',
  Skip: 'Skip',
  TestRunning: 'test running',
  SystemTestContinueButton: 'Continue',
  SystemTestInstructions: {
    Title: 'Charge by line set length',
    Description:
      'The outdoor unit is shipped with a predetermined factory charge level.\n\nBefore starting the test it is recommended to calculate the line length and diameter to get the total recommended refrigerant weight.',
    Note: `${product} cloud commissioning supports installation practices detailed in the equipment installation manual. Refer to this system's IOM for questions on proper installation.`,
  },
  SystemTestIndoorDirection: {
    Title: 'What is the indoor unit orientation?',
    Directions: {
      Unknown: 'unknown',
      Upflow: 'vertical upflow',
      Downflow: 'vertical downflow',
      HorizontalLeft: 'horizontal left',
      HorizontalRight: 'horizontal right',
    },
  },
  AddChargeDetails: {
    Description: 'Enter the total line set length and diameter to get the recommended refrigerant weight.',
    TotalLineSetLength: 'total line set length:',
    LiquidLineDiameter: 'liquid line diameter:',
    SuctionLineDiameter: 'suction line diameter:',
  },
  AddRefrigerantDetails: {
    RequiredTrimCharge: 'Required trim charge',
    Description: 'Add refrigerant up to recommended weight into the liquid line.',
    HowMuchWeight: 'How much weight did you add?',
  },
  RunSystemTest: {
    Title: 'Run system test',
    Description: 'System test needs to run to complete setup.\n\nConfirm that service valves are open.',
    TimeTaken:
      'This is approximately a 6 minute test that checks that refrigerant is correctly circulating through the system.',
    Status: 'Test status',
  },
} as const;

export const ChargeMode = {
  ChargeModeHeader: 'charge verification',
  RunChargeMode: 'Run charge verification',
  RecommendedCharge: 'Recommended charge',
  Added: 'Added',
  AdditionalChargeNeeded: 'Additional charge needed',
  OverRecommendedCharge: 'Over recommended charge',
  ChargeFinalizing: 'charge verification finalizing',
  OutdoorTemp: 'outdoor temp',
  CompressorSpeed: 'compressor speed',
  ElapsedTime: {
    Minute: 'minute',
    Minutes: 'minutes',
    MaxTime: '(max 120 min.)',
    RunningSince: 'running for',
  },
  ChargeModeDescription: {
    HeaderDesc: 'Charge to recommended refrigerant weight:',
    InfoHeadDesc: 'It is recommended to add 4 oz. refrigerant each time and let the system stabilize.',
    InfoTailDesc:
      'Charge mode allows for optimum charging of the system. System runs at full capacity for a duration of approximately 120 minutes.',
    InfoTailDescR32:
      'Charge Verification Mode runs the system at 50% cooling for verifying and adjusting the refrigerant charge of the system. It will run the System Test first if needed, and will turn off automatically after 120 minutes if not stopped manually before then.',
    MeasureSubCoolingDesc: 'Measure subcooling to verify proper charge.',
    Note: 'While the system is in charge mode, the thermostat will display "Off."  Do not adjust the thermostat until charge has been verified and you have stopped charge mode.',
  },
  Button: {
    Skip: 'Skip',
    RunChargeMode: 'Verify',
    StopChargeMode: 'Stop Verification',
    Continue: 'Continue',
  },
  Help: {
    Title: 'help',
    Question1: 'Not seeing subcool value?',
    Answer1: {
      Note1: 'verify if outdoor temperature is between 65-105 ºF.',
      Note2: 'verify if compressor is at 100%',
      Note3: 'verify if superheat is stable for 5 min',
    },
    Question2: 'Subcool value is not correct?',
    Answer2: {
      Note1: 'verify airflow is correct for the selected system',
      Note2:
        'ensure indoor ambient temperature is between 70-75 ºF and humidity range is within normal range 50-60%',
      Note3: 'verify lineset information and amount of refrigerant added',
    },
    Info: {
      Note1:
        'If the ambient conditions do not allow for accurate subcool calculation, please wait until they are to verify subcool.',
      Note2:
        'Note: Your gauges may show a slightly different subcooling value than shown here. This is normal and calculations should be based on this calculated subcool in order to charge correctly.',
    },
  },
} as const;
