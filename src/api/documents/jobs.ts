import { graphql } from './document';
import type * as Api from './schema.generated';
import { ENTITY_STATUS, REGION } from './selections';

const JOB = `
  id
  address_1
  address_2
  created_at
  status { ${ENTITY_STATUS} }
  country { ${REGION} }
  county
  longitude
  latitude
`;

export const LIST_JOBS = graphql<Api.ListJobsQuery, Api.ListJobsQueryVariables>(`
  query ListJobs {
    listJobs {
      items { ${JOB} }
    }
  }
`);

export const GET_JOB_DETAILS = graphql<Api.GetJobDetailsQuery, Api.GetJobDetailsQueryVariables>(`
  query getJobDetailsByJobId($job_id: ID!) {
    getJobDetailsByJobId(job_id: $job_id) {
      ${JOB}
      city
      zip_code
      state { ${REGION} }
    }
  }
`);

export const CREATE_JOB = graphql<Api.CreateJobMutation, Api.CreateJobMutationVariables>(`
  mutation createJob($input: CreateJobInput!) {
    createJob(input: $input) {
      ${JOB}
    }
  }
`);

export const EDIT_JOB = graphql<Api.EditJobMutation, Api.EditJobMutationVariables>(`
  mutation updateJob($input: UpdateJobInput!) {
    updateJob(input: $input) {
      ${JOB}
    }
  }
`);

export const DELETE_JOB = graphql<Api.DeleteJobMutation, Api.DeleteJobMutationVariables>(`
  mutation deleteJob($id: ID!) {
    deleteJob(id: $id)
  }
`);

export const COMPLETE_JOB = graphql<Api.CompleteJobMutation, Api.CompleteJobMutationVariables>(`
  mutation completeJob($id: ID!) {
    completeJob(id: $id)
  }
`);

export const COMPLETE_JOB_INVITE_CUSTOMER = graphql<
  Api.CompleteJobInviteCustomerMutation,
  Api.CompleteJobInviteCustomerMutationVariables
>(`
  mutation completeJobInviteCustomer($input: CompleteJobInviteCustomer!) {
    completeJobInviteCustomer(input: $input)
  }
`);
