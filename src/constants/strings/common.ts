export const Button = {
  Title: {
    Cancel: 'Cancel',
    Done: 'Done',
    SignIn: 'Sign in',
  },
} as const;

export const Swipe = {
  Delete: 'Delete',
} as const;

export const Screen = {
  Help: 'Help',
  Commissioning: 'cloud commissioning',
  ConnectToThermostat: 'connect to thermostat',
  SelectEquipment: 'select equipment',
  ApplySystemProfile: 'apply system profile',
  ConnectToHomeWifi: 'connect to home wifi',
  NewSystemProfile: 'New System Profile',
  RemoteControl: 'remote control',
  WhatsNew: "What's New",
  AccountProfile: 'Account Profile',
  SignOut: 'Sign Out',
} as const;

export const NavigationTitle = {
  Dashboard: 'Dashboard',
  Settings: 'Settings',
  Tools: 'Tools',
  NewSystemProfile: 'New System Profile',
  EditProfile: 'Edit Profile',
  SystemProfile: 'System Profile',
  EditSystem: 'Edit System',
} as const;

export const NavigationBarTitle = {
  Back: 'Back',
  Next: 'next',
  Save: 'save',
  Edit: 'edit',
  Cancel: 'cancel',
  Done: 'done',
  Update: 'Update',
  Add: 'Add',
} as const;

export const TextInputPlaceholders = {
  Name: 'Name',
  Description: 'Description',
  Search: 'Search',
  SerialNumber: 'Serial Number',
  SystemName: 'System Name',
  ThermostatID: 'Thermostat ID',
  FirstName: 'First Name',
  LastName: 'Last Name',
  PhoneNumber: 'Phone Number',
  Email: 'Email',
  EnterEmail: 'enter email address',
  AddressLine1: 'Address line 1',
  AddressLine2: 'Address line 2',
  City: 'City',
  PostalCode: 'Postal Code',
  Feet: 'feet',
  Length: 'length',
  Weight: 'weight',
  Oz: 'oz.',
  EnterModel: 'enter model name',
} as const;

export const ActionSheetOptionsTitle = {
  ViewProfileDetails: 'View Profile Details',
  NewProfileFromStandard: 'New Profile Based on Standard Settings',
  EditProfile: 'Edit Profile',
  DeleteProfile: 'Delete Profile',
  Refresh: 'Refresh',
  EditCustomer: 'Edit Customer',
  DeleteCustomer: 'Delete Customer',
  Cancel: 'Cancel',
  ReportDetails: 'Report Details',
  ViewReport: 'View Report',
  ShareReport: 'Share Report',
  DeleteReport: 'Delete Report',
  CommissioningReport: 'Commissioning Report',
  HomeownerReport: 'Homeowner Report',
  ThermostatInfo: 'Thermostat Info',
  AddCustomer: 'Add Customer',
  AddSystem: 'Add System',
  EditSystem: 'Edit System',
  DeleteSystem: 'Delete System',
} as const;

export const ActionSheetOptionsMessage = {
  DeleteProfileMessage: 'Are you sure you want to delete this profile?',
} as const;

export const ThermostatDetailActionSheetOptions = {
  ThermostatInfo: 'Thermostat Info',
  DeleteThermostat: 'Delete Thermostat',
  Cancel: 'Cancel',
} as const;

export const ErrorBoundary = {
  Reload: 'Reload',
  UnknownError: 'Unknown Error',
} as const;
