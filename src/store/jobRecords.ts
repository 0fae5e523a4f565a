import type { RemoteAccessResponse } from '@/constants/enumerations';
import type { RegionRecord } from './records';

type Maybe<Value> = Value | null;

export interface StepStatus {
  id?: Maybe<string | number>;
  name: string;
  priority?: Maybe<number>;
}

/** A commissioning job at one address. */
export interface Job {
  id: string;
  address_1?: Maybe<string>;
  address_2?: Maybe<string>;
  created_at?: Maybe<string>;
  status?: Maybe<StepStatus>;
  country?: Maybe<RegionRecord>;
  state?: Maybe<RegionRecord>;
  county?: Maybe<string>;
  city?: Maybe<string>;
  zip_code?: Maybe<string>;
  longitude?: Maybe<number>;
  latitude?: Maybe<number>;
}

interface StepRun {
  id: string;
  status?: Maybe<StepStatus>;
  created_at?: Maybe<string>;
  updated_at?: Maybe<string>;
}

export interface ApplyProfileRun extends StepRun {
  name?: Maybe<string>;
}

/** The cloud's figures are texts or numbers; the installer's entries are texts. */
export interface SystemTestRun extends StepRun {
  job_thermostat_id?: Maybe<string>;
  total_line_set?: Maybe<string | number>;
  liquid_line_diameter?: Maybe<string | number>;
  suction_diameter?: Maybe<string | number>;
  weight?: Maybe<string | number>;
  required_trim_charge?: Maybe<number>;
  skip_status?: Maybe<boolean>;
  orientation?: Maybe<string>;
}

/** A refrigerant weight in ounces; "N/A" when the cloud has no figure. */
type Weight = number | string;

export interface VerifyChargeRun extends StepRun {
  job_thermostat_id?: Maybe<string>;
  target_sub_cool?: Maybe<number>;
  current_sub_cool?: Maybe<number>;
  show_sub_cool?: Maybe<boolean>;
  recommended_charge?: Maybe<Weight>;
  added_charge?: Maybe<Weight>;
  skip_status?: Maybe<boolean>;
  start_time?: Maybe<string>;
  gas_super_heat_flag_trigger_time?: Maybe<string>;
  charge_status?: Maybe<number>;
  message?: Maybe<string>;
  comp_speed?: Maybe<number>;
  outdoor_temp?: Maybe<number>;
  is_report_generated?: Maybe<boolean>;
}

export interface JobReport {
  id: string;
  url?: Maybe<string>;
  type?: Maybe<string>;
  job_thermostat_id?: Maybe<string>;
  created_at?: Maybe<string>;
  updated_at?: Maybe<string>;
}

/** One thermostat of a job, worked on as a task; each step's current run is the first of its list. */
export interface JobTask {
  id: string;
  serial_number?: Maybe<string>;
  certificate_id?: Maybe<string>;
  is_zone_board?: Maybe<boolean>;
  is_zone_1?: Maybe<boolean>;
  online_status?: Maybe<boolean>;
  remote_access_status?: Maybe<RemoteAccessResponse>;
  remote_access_time?: Maybe<string>;
  created_at?: Maybe<string>;
  updated_at?: Maybe<string>;
  apply_profiles?: Maybe<ApplyProfileRun[]>;
  system_tests?: Maybe<SystemTestRun[]>;
  run_charges?: Maybe<VerifyChargeRun[]>;
  job_reports?: Maybe<JobReport[]>;
  thermostat_model?: Maybe<{ id: string; name?: Maybe<string>; type?: Maybe<string> }>;
  is_standalone_furnace_supported?: Maybe<boolean>;
}
