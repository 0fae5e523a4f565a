import { appStoreLinks } from '../externalContacts';
import { isTovrel } from './product';

/** Vocabularies that code compares, stores or sends. */

export const EquipmentType = {
  Indoor: 'Indoor',
  Outdoor: 'Outdoor',
} as const;

export const AppName = isTovrel ? 'TVXS' : 'OVS';

export const EquipmentName = {
  Coils: 'Coils',
  Furnace: 'Furnace',
  Heat_Pump: 'Heat Pump',
  Air_Handler: 'Air Handler',
  Air_Conditioner: 'Air Conditioner',
} as const;

export const ResponseStatus = {
  Success: 'success',
  Failed: 'failed',
  Connected: 'connected',
  NotConnected: 'notConnected',
  Disconnected: 'disconnected',
  LocationPermissionDenied: 'locationPermissionDenied',
  LocationPermissionGranted: 'locationPermissionGranted',
  NetworkPermissionDenied: 'networkPermissionDenied',
  CouldNotDetectSSID: 'couldNotDetectSSID',
  Enabled: 'enabled',
  Disabled: 'disabled',
  PermissionGranted: 'permissionsGranted',
  UserDenied: 'userDenied',
  FailedToConnect: 'failedToConnect',
  WifiDisconnected: 'WifiDisconnected',
  UnableToConnect: 'unableToConnect',
  ZoneNotMatch: 'Zone settings does not match',
  LocationUpdated: 'LocationUpdated',
  LocationUpdateFailed: 'LocationUpdateFailed',
} as const;

export const AsyncStorage = {
  LastSkippedVersionAlertDate: 'LastSkippedVersionAlertDate',
  ThermostatModelId: 'ThermostatModelId',
  CurrentJobStep: 'CurrentStep',
  IsSlaveThermostat: 'IsSlaveThermostat',
  ThermostatUUID: 'thermostatUUID',
  CustomerSortOptions: 'customer-sort-options',
  CustomerOptions: 'customer-options',
  LocationDisplay: 'location-display',
  DashboardWidgets: 'dashboard-widgets',
  PushNotificationReadStatus: 'PUSH_NOTIFICATION_READ_STATUS',
  MaintenanceMessage: 'maintenance-message',
  AuthEnabled: 'AuthEnabled',
  IsLoggedIn: 'IsLoggedIn',
  UserLoggedOff: 'UserLoggedOff',
  OTACode: 'OTACode',
  ThermostatProtocolId: 'ThermostatProtocolId',
  DealerInfo: 'DealerInfo',
  DeviceId: 'DeviceId',
  LastSynced: 'LastSynced',
  ReportGeneratedAlertShown: 'ReportGeneratedAlertShown',
  NewInstall: 'NewInstall',
  UserToken: 'UserToken',
} as const;

export const DatePicker = {
  iosClone: 'iosClone',
  mode: 'time',
} as const;

export const Picker = {
  Button: {
    Title: {
      Done: 'Done',
    },
  },
  Form: {
    Type: {
      Customer: 'Customer',
      Dealer: 'Dealer',
    },
  },
} as const;

export const DeviceName = {
  customDeviceName: 'other',
} as const;

export const Locale = {
  US: 'en-US',
  UK: 'en-GB',
} as const;

export const StoresLink = {
  Tovrel: {
    IOS: appStoreLinks.Tovrel,
    Android: 'market://details?id=com.tovrel.axo.dealer',
  },
  Orvik: {
    IOS: appStoreLinks.Orvik,
    Android: 'market://details?id=com.orvik.cloud.service',
  },
} as const;

export const AssignedUser = {
  FirstName: 'first_name',
  LastName: 'last_name',
  Email: 'email',
} as const;
