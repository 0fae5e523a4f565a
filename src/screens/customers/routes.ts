import type { NavigatorScreenParams } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { viewType } from '@/screens/systems/thermostatTables';
import type { LocationRecord, SystemRecord, ThermostatRecord } from '@/store/records';
import type { ThermostatSetupStack } from '@/tools/setup/routes';

export type CustomerListingParams = {
  /** Opens the list of invitations, once. */
  showInvitedCustomers?: boolean;
};

export type CustomerDetailParams = {
  id: string;
  /** Heads the screen until the customer is known. */
  title: string;
};

/** Who opens a system first puts it and its customer into the store. */
export type SystemDetailParams = {
  currentSystem: SystemRecord;
  currentLocation: LocationRecord;
  homeSold?: boolean | null;
};

export type ThermostatDetailParams = ThermostatRecord & {
  temperatureUnit: string;
  viewType: (typeof viewType)[keyof typeof viewType];
  orgId: string;
};

export type FaultHistoryParams = { systemDetails: SystemRecord };

export type FaultDetailsParams = {
  faultId: string;
  SystemId: string;
  /** The route of another tab that the fault was opened from. */
  previousPage?: string;
};

export type ReportParams = { reportType: 'Commissioning' | 'Homeowner' };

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
  Notes: ReportParams & { systemId: string };
};

/** The properties of a screen of the Customers tab: `CustomerScreenProps<'CustomerDetail'>`. */
export type CustomerScreenProps<Name extends keyof CustomerStack> = NativeStackScreenProps<
  CustomerStack,
  Name
>;
