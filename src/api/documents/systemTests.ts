import { graphql } from './document';
import type * as Api from './schema.generated';
import { ENTITY_STATUS } from './selections';

export const SYSTEM_TEST = `
  id
  total_line_set
  liquid_line_diameter
  suction_diameter
  weight
  skip_status
  required_trim_charge
  created_at
  updated_at
  status { ${ENTITY_STATUS} }
`;

export const JOB_THERMOSTAT_RUN_TEST = graphql<
  Api.JobThermostatRunTestMutation,
  Api.JobThermostatRunTestMutationVariables
>(`
  mutation JobThermostatRunTest($input: RunTestInput!) {
    jobThermostatRunTest(input: $input) {
      job_thermostat_id orientation ${SYSTEM_TEST}
    }
  }
`);

export const RUN_TEST_SUBSCRIPTION = graphql<Api.RunTestSubscription, Api.RunTestSubscriptionVariables>(`
  subscription OnSystemTest($id: ID!) {
    onSystemTest(id: $id) {
      id job_thermostat_id status { ${ENTITY_STATUS} }
    }
  }
`);

export const GET_RUN_TEST_VALUES = graphql<Api.GetRunTestValuesQuery, Api.GetRunTestValuesQueryVariables>(`
  query ListJobTasks($job_id: ID!) {
    listJobTasks(job_id: $job_id) {
      id online_status remote_access_status system_tests { ${SYSTEM_TEST} }
    }
  }
`);
