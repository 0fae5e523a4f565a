import type { NavigatorScreenParams } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { LearnMoreParams } from '@/components/maintenance/LearnMore';
import type { FlowParams } from '@/flow';
import type { ProfileUploadParams } from './profiles';
import type { SettingParams } from './settings';

/** What the tools menu hands to the flows that go by the thermostat's own network. */
export interface ThermostatFlowParams {
  /** Opened above the tools, to set up the Wi-Fi and nothing else. */
  inModal: boolean;
  /** The thermostat's protocol by its name, one of `ThermostatProtocolTypes`. */
  protocol?: string;
  /** The own network of the thermostat that the flow is for, once the phone has joined it. */
  accessPoint?: string;
}

/** The screens that open above the Tools tab. Flows add theirs. */
export type ToolsStack = {
  ToolsScreen: undefined;
  LearnMore: LearnMoreParams;
  /** Takes a device by its name. */
  ToolsMenuScreen: { device: string };
  SystemProfiles: { protocol: string };
  /** Makes a profile for the thermostat with the access point, or else a new one for the library. */
  AddSystemProfile: { protocol: string; accessPoint?: string };
  /** Sends a profile made for the joined thermostat to it. */
  UploadSystemProfile: ProfileUploadParams;
  NameSaveProfile: FlowParams;
  /** The editor of R33 profiles. */
  Settings: FlowParams;
  /** The editor of unitary profiles, and the editors of its rows. */
  SystemProfileSetting: FlowParams;
  SelectSetting: SettingParams;
  ModalStackNavigator: ThermostatFlowParams;
  ConnectToThermostatHotspot: ThermostatFlowParams;
  ProfileApplied: { disconnectHotspot?: boolean; accessPoint?: string };
  CloudCommissioningJobsNavigator: NavigatorScreenParams<Record<string, object | undefined>> | undefined;
};

export type ToolsScreenProps<Name extends keyof ToolsStack> = NativeStackScreenProps<ToolsStack, Name>;
