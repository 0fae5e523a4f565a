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
