import { product } from './product';

export const AddSystem = {
  Step2: 'Step 2: System',
  NewSystem: 'New System:',
} as const;

export const NoSystem = {
  title: 'No system found',
  content: `Equipment in the customer's ${product} Home app account may need to be syncronized with the ${product} Cloud.`,
  touchableText: 'Sync Account',
} as const;

export const SystemAccess = {
  Title: 'System Access',
} as const;

export const SystemHealth = {
  Title: 'System Health',
} as const;

export const Equipment = {
  Title: 'Equipment',
  AddEquipment: 'Add Equipment',
} as const;

export const AddEquipment = {
  EditEquipment: 'Edit Equipment',
  AddEquipment: 'Add Equipment',
  Step4: 'Step 4: Equipment',
  Form: {
    BackAction: 'Cancel',
    NextAction: {
      Update: 'Update',
      Add: 'Add',
    },
    ModelRequired: 'Model is required.',
    InvalidSerial: 'Invalid serial number.',
    SerialNumRequired: 'Serial Number is required.',
    Model: 'Model',
  },
} as const;

export const Thermostats = {
  Title: 'Thermostats',
  Model: 'Model',
  ThermostatId: 'Thermostat ID*',
  SerialNo: 'Serial Number*',
  ViewPerformanceChart: 'View performance chart',
} as const;

export const AddThermostat = {
  EditThermostat: 'Edit Thermostat',
  AddThermostat: 'Add Thermostat',
  Model: 'Model',
  Close: 'Close',
  Step3: 'Step 3: Thermostat',
} as const;

export const ThermostatRemoteControl = {
  CommissioningSetup: {
    Enter: 'Enter Setup',
    Exit: 'Exit Setup',
  },
  RequestEditAccess: 'Request Edit Access',
  ContactHomeOwner: 'Contact Homeowner',
} as const;

export const FaultDetails = {
  SystemOverView: 'system overview',
  AlertHistory: 'alert history',
  Causes: 'Possible Causes',
  NoCauses: 'No Possible causes',
  CorrectiveActions: 'Corrective Actions',
  NoCorrectiveActions: 'No Corrective actions',
  Resolved: 'Resolved:',
  Triggered: 'Triggered:',
} as const;

export const FaultHistory = {
  Title: 'Alert History',
  NavTitle: 'system overview',
  BackTitle: 'overview',
} as const;

export const Reminders = {
  ActiveReminders: 'Active Reminders',
} as const;
