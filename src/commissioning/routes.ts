import type { CompositeScreenProps } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import type { SystemTestOption } from '@/profiles/offline/tables';
import type { NameSaveProfileParams, SystemProfileEditParams } from '@/profiles/routes';
import type { SettingParams } from '@/settings/editor/routes';
import type { VerifyChargeRun } from '@/store/jobRecords';
import type { ToolsStack } from '@/tools/routes';

/** A unit as the profiles are chosen by: a stored family with the numbers of the unit that was found. */
export interface InstalledEquipment {
  id?: string;
  name: string;
  type: string;
  model_number: string;
  serial_number: string;
}

/** Signed addresses by the reports' types. */
export interface ReportUrls {
  dealer_report?: string;
  home_owner?: string;
}

/** The stack in which jobs are worked on, from their list to the report. */
export type CommissioningStack = {
  JobList: undefined;
  /** Shows the store's current job. */
  JobTasks:
    | {
        /** Heads the screen in place of the stored job's address. */
        address_1?: string;
      }
    | undefined;
  /** Without a job it makes a new one. */
  AddLocation: { editJobId?: string } | undefined;
  BarCodeScanner: undefined;
  JobComplete: { isReportPresent: boolean };
  CommissioningReportScreen: { reportURLs: ReportUrls; address1?: string };
  RemoteControl: { thermostatId: string; thermostatAccessLevel?: string };

  ConnectThermostat: undefined;
  RequestAccess: undefined;
  EditZoneBoard: { isVerificationFlow?: boolean } | undefined;

  FindInstalledEquipments: undefined;
  /** Null where no equipment was looked for. */
  ApplySystemProfile: { equipmentList: InstalledEquipment[] | null };
  SystemProfileSetting: SystemProfileEditParams;
  NameSaveProfile: NameSaveProfileParams;
  SelectSettingsList: SettingParams;
  SelectSetting: SettingParams;
  ScrollablePicker: SettingParams;
  VerticalScrollablePicker: SettingParams;
  MultiStagePicker: SettingParams;
  SchedulePicker: SettingParams;
  QuietMode: SettingParams;
  BackupDefrost: SettingParams;
  CoolingBoostMode: SettingParams;

  SystemTestIndoorUnitDirection: undefined;
  SystemTestInstructions: undefined;
  AddChargeDetails: { validTonnageOptions: SystemTestOption[] };
  AddRefrigerantWeight: { validTonnageOptions?: SystemTestOption[] } | undefined;
  RunSystemTest: undefined;

  ChargeModeIntro: undefined;
  /** Without a run it follows the current task's. */
  RunChargeMode: { verifyChargeData?: VerifyChargeRun } | undefined;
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
