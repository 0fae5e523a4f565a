import type { CompositeScreenProps } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import type { FlowParams } from '@/flow';
import type { SettingParams } from './settings';
import type { ToolsStack } from './tools';

/** A unit as the profiles are chosen by: a stored family with the numbers of the unit that was found. */
export interface InstalledEquipment {
  id?: string;
  name: string;
  type: string;
  model_number: string;
  serial_number: string;
}

/** A report and the signed address of its file, which is empty when it could not be fetched. */
interface ReportUrl {
  id: string;
  url: string;
}

export interface ReportUrls {
  dealer_report?: ReportUrl;
  home_owner?: ReportUrl;
}

/** The stack in which jobs are worked on, from their list to the report. */
export type CommissioningStack = {
  JobList: undefined;
  JobTasks: FlowParams;
  /** Without a job it makes a new one. */
  AddLocation: { editJobId?: string } | undefined;
  BarCodeScanner: FlowParams;
  JobComplete: FlowParams;
  CommissioningReportScreen: FlowParams;
  RemoteControl: FlowParams & { thermostatId: string; thermostatAccessLevel?: string };

  ConnectThermostat: FlowParams;
  RequestAccess: FlowParams;
  EditZoneBoard: FlowParams & { isVerificationFlow?: boolean };

  FindInstalledEquipments: FlowParams;
  ApplySystemProfile: FlowParams;
  SystemProfileSetting: FlowParams;
  NameSaveProfile: FlowParams;
  SelectSettingsList: SettingParams;
  SelectSetting: SettingParams;
  ScrollablePicker: SettingParams;
  VerticalScrollablePicker: SettingParams;
  MultiStagePicker: SettingParams;
  SchedulePicker: SettingParams;
  QuietMode: SettingParams;
  BackupDefrost: SettingParams;
  CoolingBoostMode: SettingParams;

  SystemTestIndoorUnitDirection: FlowParams;
  SystemTestInstructions: FlowParams;
  AddChargeDetails: FlowParams;
  AddRefrigerantWeight: FlowParams;
  RunSystemTest: FlowParams;

  ChargeModeIntro: FlowParams;
  RunChargeMode: FlowParams;
  ChargeModeHelpScreen: undefined;

  SelectAddThermostatType: undefined;
  ThermostatAddWays: { name: string };
  ThermostatAddWaysHalvern: undefined;
  UpdateThermostatFirmware: undefined;
  AccessingAdvancedFeatures: undefined;
  ThermostatSerialNumberHelp: undefined;
};

/** The properties of a screen of the stack: `CommissioningScreenProps<'JobTasks'>`. */
export type CommissioningScreenProps<Name extends keyof CommissioningStack> = CompositeScreenProps<
  NativeStackScreenProps<CommissioningStack, Name>,
  NativeStackScreenProps<ToolsStack>
>;

/** What a part of the flow gives to the navigator. */
export type CommissioningScreens = {
  [Name in keyof CommissioningStack]?: ComponentType<CommissioningScreenProps<Name>>;
};

export type CommissioningNavigation = CommissioningScreenProps<keyof CommissioningStack>['navigation'];
