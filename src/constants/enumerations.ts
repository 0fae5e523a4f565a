type ValueOf<Table> = Table[keyof Table];

/** The steps of a job thermostat's task, as the cloud names them. */
export const JobSteps = {
  ApplyProfile: 'apply_profile',
  SystemTest: 'system_test',
  RunCharges: 'run_charges',
} as const;
export type JobSteps = ValueOf<typeof JobSteps>;

export const JobStatusName = {
  pending: 'pending',
  completed: 'completed',
} as const;
export type JobStatusName = ValueOf<typeof JobStatusName>;

export const ActionSheetOptionTypes = {
  ViewTasks: 'View Tasks',
  DeleteJob: 'Delete Job',
  EditJob: 'Edit Job',
} as const;
export type ActionSheetOptionTypes = ValueOf<typeof ActionSheetOptionTypes>;

/** The ways a system profile is generated. */
export const ProfileTypes = {
  Default: 'Default',
  Current: 'Current',
  Custom: 'Custom',
  ClimateOptimised: 'ClimateOptimised',
  New: 'New',
} as const;
export type ProfileTypes = ValueOf<typeof ProfileTypes>;

/** The status display options of the customer list and the locations map. */
export const SystemStatusOptions = {
  Critical: 'Critical',
  NeedsAttention: 'NeedsAttention',
  Minor: 'Minor',
  Reminder: 'Reminder',
  Online: 'Online',
  Offline: 'Offline',
  NoAccess: 'NoAccess',
} as const;
export type SystemStatusOptions = ValueOf<typeof SystemStatusOptions>;

export const CustomerOptions = {
  MyAssignedCustomers: 'MyAssignedCustomers',
} as const;
export type CustomerOptions = ValueOf<typeof CustomerOptions>;

/** The kinds of pushed change to the selected customer. */
export const CustomerUpdateTypes = {
  Update: 'update',
  Status: 'status',
  Delete: 'delete',
  LocationAdd: 'locationAdd',
  LocationUpdate: 'locationUpdate',
  LocationStatusUpdate: 'locationStatusUpdate',
  LocationDelete: 'locationDelete',
} as const;
export type CustomerUpdateTypes = ValueOf<typeof CustomerUpdateTypes>;

export const EquipmentRefrigerantTypes = {
  R32: 'R32',
  R410A: 'R410A',
} as const;
export type EquipmentRefrigerantTypes = ValueOf<typeof EquipmentRefrigerantTypes>;

export const EquipmentEfficiencyTypes = {
  Enhanced: 'enhanced',
  Normal: 'normal',
  Cchp: 'cchp',
} as const;
export type EquipmentEfficiencyTypes = ValueOf<typeof EquipmentEfficiencyTypes>;

export const ThermostatEquipmentType = {
  Indoor: 'Indoor',
  Outdoor: 'Outdoor',
  Coils: 'Coils',
} as const;
export type ThermostatEquipmentType = ValueOf<typeof ThermostatEquipmentType>;

export const ThermostatProtocolType = {
  All: 'All',
  Unitary: 'Unitary',
  R33: 'R33',
  AxoLite24V: '24V',
  Q5Q6: 'Q5Q6',
} as const;
export type ThermostatProtocolType = ValueOf<typeof ThermostatProtocolType>;

export const ThermostatModelType = {
  Orvik: 'Orvik',
  AxoTouch: 'AxoTouch',
  AxoPlus: 'AxoPlus',
  AxoLite: 'AxoLite_Q5Q6R33',
  Halvern: 'Halvern',
} as const;
export type ThermostatModelType = ValueOf<typeof ThermostatModelType>;

/** The remote-access status of a job thermostat. */
export const RemoteAccessResponse = {
  NoAccess: 'NoAccess',
  FullAccess: 'FullAccess',
  Waiting: 'Waiting',
} as const;
export type RemoteAccessResponse = ValueOf<typeof RemoteAccessResponse>;

export const DegreeUnits = {
  Fahrenheit: '°F',
  Celsius: '°C',
} as const;
export type DegreeUnits = ValueOf<typeof DegreeUnits>;

export const CountryCode = {
  USA: 'US',
  Canada: 'CA',
} as const;
export type CountryCode = ValueOf<typeof CountryCode>;

export const Countries = {
  UnitedStates: 'United States',
  Canada: 'Canada',
} as const;
export type Countries = ValueOf<typeof Countries>;

/** Analytics events sent at launch. */
export const FirebaseEventName = {
  appLaunchTovrel: 'app_launch_tovrel',
  appLaunchOrvik: 'app_launch',
} as const;
export type FirebaseEventName = ValueOf<typeof FirebaseEventName>;

export const AllowedPlatforms = {
  Mobile: 'mobile',
  Web: 'web',
} as const;
export type AllowedPlatforms = ValueOf<typeof AllowedPlatforms>;

export const IndoorUnitOrientation = {
  Upflow: 'UPFLOW',
  Downflow: 'DOWNFLOW',
  HorizontalLeft: 'HORIZONTAL_LEFT',
  HorizontalRight: 'HORIZONTAL_RIGHT',
  Unknown: 'UNKNOWN',
} as const;
export type IndoorUnitOrientation = ValueOf<typeof IndoorUnitOrientation>;
