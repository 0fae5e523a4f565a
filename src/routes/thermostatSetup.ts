import type { NavigationProp, RouteProp } from '@react-navigation/native';
import type { ThermostatDetailParams } from './customers';
import type { ThermostatFlowParams } from './tools';

/** Where the phone's way to the thermostat's network started. Absent: the set-up of its Wi-Fi. */
type FlowParams = Partial<ThermostatFlowParams> | undefined;

/** The screens that slide up together, above the tools or above a customer's system. */
export type ThermostatSetupStack = {
  ConnectToThermostatHotspot: FlowParams;
  ConnectInstructions: FlowParams;
  NetworkList: { previousScreen?: string; accessPoint?: string };
  /** The password itself is never a parameter: a browser shows those in the address. */
  PasswordConnect: { wifiAp: string; secure: boolean; accessPoint?: string };
  WifiConnected: { previousScreen?: string; accessPoint?: string };
  ThermostatDetail: ThermostatDetailParams;
  SelectAddThermostatType: undefined;
  ThermostatAddWays: { name?: string } | undefined;
  ThermostatAddWaysHalvern: undefined;
  UpdateThermostatFirmware: undefined;
  AccessingAdvancedFeatures: undefined;
  ThermostatSerialNumberHelp: undefined;
};

/** Most of these screens stand in more than one stack. */
export type SetupNavigation = NavigationProp<Record<string, object | undefined>>;

export interface SetupScreenProps<Params extends object | undefined = undefined> {
  navigation: SetupNavigation;
  route: RouteProp<Record<string, Params>>;
}
