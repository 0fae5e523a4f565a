import type * as Api from '../schema.generated';
import { graphql } from './document';
import { ENTITY_STATUS } from './selections';

export const listJobs = graphql<Api.ListJobsQuery, Api.ListJobsQueryVariables>(`
  query listJobs {
    listJobs {
      items { id address_1 address_2 status { ${ENTITY_STATUS} } created_at }
    }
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
