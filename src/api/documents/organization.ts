import { graphql } from './document';
import type * as Api from './schema.generated';
import { REGION } from './selections';

export const getOrgInfo = graphql<Api.GetOrgInfoQuery, Api.GetOrgInfoQueryVariables>(`
  query GetOrganization {
    getOrganization {
      id name email phone_number website address_1 address_2 city
      state { ${REGION} }
      country { ${REGION} }
      zip_code
    }
  }
`);

export const getOrganizationCommunicationInfo = graphql<
  Api.GetOrganizationCommunicationInfoQuery,
  Api.GetOrganizationCommunicationInfoQueryVariables
>(`
  query GetOrganizationCommunicationInfo {
    getOrganizationCommunicationInfo {
      id
      business_name
      contact_name
      reply_phone_number
      reply_email_address
    }
  }
`);
