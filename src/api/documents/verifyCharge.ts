import { graphql } from './document';
import type * as Api from './schema.generated';
import { ENTITY_STATUS } from './selections';

/** Without `is_report_generated`, which not every answer carries. */
export const VERIFY_CHARGE = `
  id
  target_sub_cool
  recommended_charge
  added_charge
  skip_status
  start_time
  gas_super_heat_flag_trigger_time
  charge_status
  message
  comp_speed
  outdoor_temp
  show_sub_cool
  current_sub_cool
  created_at
  updated_at
  status { ${ENTITY_STATUS} }
`;

export const JOB_THERMOSTAT_VERIFY_CHARGE = graphql<
  Api.JobThermostatVerifyChargeMutation,
  Api.JobThermostatVerifyChargeMutationVariables
>(`
  mutation JobThermostatVerifyCharge($input: VerifyChargeInput!) {
    jobThermostatVerifyCharge(input: $input) {
      job_thermostat_id ${VERIFY_CHARGE} is_report_generated
    }
  }
`);

export const COMPLETE_VERIFY_CHARGE = graphql<
  Api.CompleteVerifyChargeMutation,
  Api.CompleteVerifyChargeMutationVariables
>(`
  mutation CompleteVerifyCharge($input: CompleteVerifyChargeInput!) {
    completeVerifyCharge(input: $input) {
      job_thermostat_id ${VERIFY_CHARGE} is_report_generated
    }
  }
`);

export const ON_RUN_CHARGE = graphql<Api.OnRunChargeSubscription, Api.OnRunChargeSubscriptionVariables>(`
  subscription OnRunCharge($id: ID!) {
    onRunCharge(id: $id) {
      id
      message
      outdoor_temp
      comp_speed
      target_sub_cool
      show_sub_cool
      current_sub_cool
      charge_status
      is_report_generated
      status { ${ENTITY_STATUS} }
    }
  }
`);

/** The charge runs of a job's tasks, without the rest of the tasks. */
export const GET_RUN_CHARGE_VALUES = graphql<
  Api.GetRunChargeValuesQuery,
  Api.GetRunChargeValuesQueryVariables
>(`
  query ListJobTasks($job_id: ID!) {
    listJobTasks(job_id: $job_id) {
      id
      online_status
      remote_access_status
      run_charges {
        id
        target_sub_cool
        recommended_charge
        added_charge
        skip_status
        start_time
        charge_status
        message
        comp_speed
        outdoor_temp
        show_sub_cool
        current_sub_cool
        is_report_generated
        status { ${ENTITY_STATUS} }
      }
    }
  }
`);
