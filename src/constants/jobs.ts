import { ActionSheetOptionTypes, EquipmentEfficiencyTypes, IndoorUnitOrientation } from './enumerations';

/** The job before one is chosen. */
export const defaultJob = {
  id: '',
  address_1: '',
  address_2: '',
  created_at: '',
  status: { id: '', name: '', priority: 0 },
};

/** The country of a new job. Elsewhere the climate zone is found by the coordinates, not by the county. */
export const initialCountryValue = {
  id: '0a7b4241-15dc-4c67-9003-bba6c151381f',
  name: 'United States',
  short_code: 'US',
};

export const actionSheetOptions = [
  { id: '0', optionName: ActionSheetOptionTypes.ViewTasks, taskComplete: false },
  { id: '1', optionName: ActionSheetOptionTypes.EditJob, taskComplete: false },
  { id: '2', optionName: ActionSheetOptionTypes.DeleteJob, taskComplete: false },
] as const;

export const defaultOrientation = IndoorUnitOrientation.Unknown;

export const indoorUnitOrientations = Object.entries(IndoorUnitOrientation).map(([key, value]) => ({
  key,
  value,
}));

export interface VerifiedEquipment {
  equipment_id: string;
  model_number: string;
  name: string;
  prefix: string;
  serial_number: string;
  type: string;
  /** One of `EquipmentRefrigerantTypes`, for the units that hold refrigerant. */
  refrigerant_type: string | null;
  /** One of `EquipmentEfficiencyTypes`. */
  efficiency_type: string | null;
}

/** Refrigerant in ounces; the cloud sends "N/A" when it has no figure. */
type RefrigerantWeight = number | string;

/** The cloud's answer on whether a job thermostat is ready for a step. Field names are spelled as the cloud spells them. */
export interface ThermostatVerification {
  equipment_tonnage: number;
  equipments: VerifiedEquipment[];
  is_equipment_ready: boolean;
  is_equipment_supported: boolean;
  delete_thermostat: boolean;
  is_slave_thermostat: boolean;
  is_thermostat_online: boolean;
  is_thermostat_remote_access: boolean;
  is_zone_settings_match: boolean;
  run_charge_is_runnig: boolean;
  system_test_is_runnig: boolean;
  outdoor_temp_valid: boolean;
  run_charge_values: {
    added_charge: RefrigerantWeight;
    additional_charge_needed: RefrigerantWeight;
    recommended_charge: RefrigerantWeight;
    start_time: string | null;
    message: string | null;
    chargeStatus: number | null;
    compSpeed: number | null;
    currentSubCool: number | null;
    targetSubCool: number | null;
    outdoorTemp: number | null;
    showSubCool: boolean | null;
    is_report_generated: boolean | null;
  };
  system_test_values: {
    line_lenght: number;
    liquid_diamiter: string;
    orientation: string;
    required_trim_charge: number;
    suction_diamiter: string;
    weight: number;
    system_state?: string | null;
  };
  zone_settings: { is_zone_1: boolean; is_zone_board: boolean };
}

/** Held until the first verification of a job thermostat. */
export const verifyThermostatDefaultResponse: ThermostatVerification = {
  equipment_tonnage: 0,
  equipments: [
    {
      equipment_id: '',
      model_number: '',
      name: '',
      prefix: '',
      serial_number: '',
      type: '',
      refrigerant_type: '',
      efficiency_type: EquipmentEfficiencyTypes.Normal,
    },
  ],
  is_equipment_ready: false,
  is_equipment_supported: false,
  delete_thermostat: false,
  is_slave_thermostat: false,
  is_thermostat_online: false,
  is_thermostat_remote_access: false,
  is_zone_settings_match: false,
  run_charge_is_runnig: false,
  system_test_is_runnig: false,
  outdoor_temp_valid: false,
  run_charge_values: {
    added_charge: 'N/A',
    additional_charge_needed: 'N/A',
    chargeStatus: 0,
    compSpeed: 0,
    currentSubCool: 0,
    is_report_generated: false,
    message: 'N/A',
    outdoorTemp: 0,
    recommended_charge: 'N/A',
    showSubCool: false,
    start_time: 'N/A',
    targetSubCool: 0,
  },
  system_test_values: {
    line_lenght: 0,
    liquid_diamiter: 'N/A',
    orientation: 'Unknown',
    required_trim_charge: 0,
    suction_diamiter: 'N/A',
    weight: 0,
  },
  zone_settings: { is_zone_1: false, is_zone_board: false },
};
