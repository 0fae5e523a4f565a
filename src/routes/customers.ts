import type { NavigatorScreenParams } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { viewType } from '@/constants/thermostats';
import type { ThermostatSetupStack } from './thermostatSetup';

type CustomerListingParams = {
  /** Opens the list of invitations, once. */
  showInvitedCustomers?: boolean;
};

type CustomerDetailParams = {
  id: string;
  /** Heads the screen until the customer is known. Absent after a reload. */
  title?: string;
};

/** The identifiers of a system and its customer. Who has both records puts them into the store first. */
export type SystemDetailParams = { currentSystem: string; customerId: string };

export type ThermostatDetailParams = {
  id: string;
  temperatureUnit: string;
  viewType: (typeof viewType)[keyof typeof viewType];
  orgId: string;
};

type FaultHistoryParams = { SystemId: string };

export type FaultDetailsParams = {
  faultId: string;
  SystemId: string;
  /** The route of another tab that the fault was opened from. */
  previousPage?: string;
};

export type ReportParams = { reportType: 'Commissioning' | 'Homeowner'; systemId: string };

export type CustomerStack = {
  CustomerListing: CustomerListingParams | undefined;
  CustomerDetail: CustomerDetailParams;
  SystemDetail: SystemDetailParams;
  ThermostatDetail: ThermostatDetailParams;
  ModalStackNavigator: NavigatorScreenParams<ThermostatSetupStack> & { inModal?: boolean };
  FaultHistory: FaultHistoryParams;
  FaultDetails: FaultDetailsParams;
  CustomerInformation: ReportParams;
  DealerInformation: ReportParams;
  EquipmentInformation: ReportParams;
  Notes: ReportParams;
};

/** The properties of a screen of the Customers tab: `CustomerScreenProps<'CustomerDetail'>`. */
export type CustomerScreenProps<Name extends keyof CustomerStack> = NativeStackScreenProps<
  CustomerStack,
  Name
>;
