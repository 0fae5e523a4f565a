import { graphql } from './document';
import type * as Api from './schema.generated';
import { ENTITY_STATUS } from './selections';
import { SYSTEM_TEST } from './systemTests';
import { VERIFY_CHARGE } from './verifyCharge';

const JOB_TASK = `
  id
  serial_number
  certificate_id
  is_zone_board
  is_zone_1
  online_status
  remote_access_status
  remote_access_time
  created_at
  updated_at
  system_tests { ${SYSTEM_TEST} }
  job_reports { id url type job_thermostat_id created_at updated_at }
  thermostat_model { id name type }
`;

export const LIST_JOB_TASKS = graphql<Api.ListJobTasksQuery, Api.ListJobTasksQueryVariables>(`
  query ListJobTasks($job_id: ID!) {
    listJobTasks(job_id: $job_id) {
      ${JOB_TASK}
      apply_profiles { id created_at updated_at name status { ${ENTITY_STATUS} } }
      run_charges { ${VERIFY_CHARGE} is_report_generated }
      is_standalone_furnace_supported
    }
  }
`);

/** The address of a report's file, by the identifier of one of a task's `job_reports`. */
export const GET_JOB_REPORT_SIGNED_URL = graphql<
  Api.GetJobReportSignedUrlQuery,
  Api.GetJobReportSignedUrlQueryVariables
>(`
  query getReportSignedUrl($job_reportId: ID!) {
    getReportSignedUrl(job_reportId: $job_reportId)
  }
`);

export const GET_THERMOSTAT_CERTIFICATE_ID = graphql<
  Api.GetThermostatCertificateIdQuery,
  Api.GetThermostatCertificateIdQueryVariables
>(`
  query GetThermostatCertificateId($serial_number: String!) {
    getThermostatCertificateId(serial_number: $serial_number) {
      thermostat_certificate_id
      thermostat_type
    }
  }
`);

export const ADD_JOB_THERMOSTAT = graphql<
  Api.AddJobThermostatMutation,
  Api.AddJobThermostatMutationVariables
>(`
  mutation addJobThermostat($input: AddJobThermostatInput!) {
    addJobThermostat(input: $input) {
      ${JOB_TASK}
      apply_profiles { id created_at updated_at status { ${ENTITY_STATUS} } }
      run_charges { ${VERIFY_CHARGE} }
    }
  }
`);

export const DELETE_JOB_THERMOSTAT = graphql<
  Api.DeleteJobThermostatMutation,
  Api.DeleteJobThermostatMutationVariables
>(`
  mutation DeleteJobThermostat($id: ID!) {
    deleteJobThermostat(id: $id)
  }
`);

export const UPDATE_ZONE_BOARD_SETTING = graphql<
  Api.UpdateZoneBoardSettingMutation,
  Api.UpdateZoneBoardSettingMutationVariables
>(`
  mutation UpdateJobThermostat($id: ID!, $is_zone_board: Boolean!, $is_zone_1: Boolean!) {
    updateJobThermostat(input: { id: $id, is_zone_board: $is_zone_board, is_zone_1: $is_zone_1 })
  }
`);

export const VERIFY_THERMOSTAT_STATUS = graphql<
  Api.VerifyThermostatStatusMutation,
  Api.VerifyThermostatStatusMutationVariables
>(`
  mutation VerifyThermostatStatus($job_thermostat_id: ID!, $step: JobStep) {
    verifyThermostatStatus(job_thermostat_id: $job_thermostat_id, step: $step) {
      is_thermostat_online
      is_thermostat_remote_access
      is_zone_settings_match
      is_equipment_ready
      is_equipment_supported
      delete_thermostat
      is_slave_thermostat
      run_charge_is_runnig
      equipment_tonnage
      system_test_is_runnig
      outdoor_temp_valid
      zone_settings {
        is_zone_board
        is_zone_1
      }
      run_charge_values {
        recommended_charge
        added_charge
        additional_charge_needed
        start_time
        chargeStatus
        message
        compSpeed
        outdoorTemp
        showSubCool
        currentSubCool
        targetSubCool
        is_report_generated
      }
      equipments {
        prefix
        name
        serial_number
        type
        model_number
        equipment_id
        refrigerant_type
        efficiency_type
      }
      system_test_values {
        orientation
        required_trim_charge
        weight
        line_lenght
        liquid_diamiter
        suction_diamiter
        system_state
      }
    }
  }
`);

export const REQUEST_REMOTE_ACCESS = graphql<
  Api.RequestRemoteAccessMutation,
  Api.RequestRemoteAccessMutationVariables
>(`
  mutation requestRemoteAccess($job_thermostat_id: ID!) {
    setRemoteAccess(job_thermostat_id: $job_thermostat_id)
  }
`);

export const GET_JOB_THERMOSTAT_REMOTE_ACCESS = graphql<
  Api.GetJobThermostatRemoteAccessQuery,
  Api.GetJobThermostatRemoteAccessQueryVariables
>(`
  query getRemoteAccessStatus($job_thermostat_id: ID!) {
    getRemoteAccessStatus(job_thermostat_id: $job_thermostat_id) {
      remote_access_status
    }
  }
`);

export const GET_THERMOSTAT_DATAMAP = graphql<
  Api.GetThermostatDatamapQuery,
  Api.GetThermostatDatamapQueryVariables
>(`
  query getThermostatDatamap($job_thermostat_id: ID!) {
    getDatamapByJobThermostatId(job_thermostat_id: $job_thermostat_id)
  }
`);

/** Writes a part of the datamap to the thermostat that a job's task works on. */
export const UPDATE_THERMOSTAT_DATAMAP = graphql<
  Api.UpdateThermostatDatamapMutation,
  Api.UpdateThermostatDatamapMutationVariables
>(`
  mutation updateThermostatDatamap(
    $job_thermostat_id: ID!
    $data: String!
    $name: String!
    $saveProfile: Boolean
  ) {
    updateThermostatDatamap(
      job_thermostat_id: $job_thermostat_id
      data: $data
      name: $name
      saveProfile: $saveProfile
    )
  }
`);

const CONNECTION = `
  id
  job_id
  certificate_id
  is_zone_board
  is_zone_1
  online_status
  remote_access_status
  remote_access_time
  dealerAccessRequestId
`;

export const ON_JOB_THERMOSTAT_UPDATE_STATUS = graphql<
  Api.OnJobThermostatUpdateStatusSubscription,
  Api.OnJobThermostatUpdateStatusSubscriptionVariables
>(`
  subscription OnJobThermostatUpdateStatus($id: ID!) {
    onJobThermostatUpdateStatus(id: $id) {
      ${CONNECTION}
    }
  }
`);

export const ON_JOB_THERMOSTAT_REMOTE_ACCESS = graphql<
  Api.OnJobThermostatRemoteAccessSubscription,
  Api.OnJobThermostatRemoteAccessSubscriptionVariables
>(`
  subscription OnJobThermostatUpdateRemote($id: ID!) {
    onJobThermostatUpdateRemote(id: $id) {
      ${CONNECTION}
    }
  }
`);
