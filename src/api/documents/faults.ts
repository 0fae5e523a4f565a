import { graphql } from './document';
import type * as Api from './schema.generated';
import { ENTITY_STATUS, FAULT_IN_HISTORY, FAULT, page } from './selections';

export const getActiveSystemFaults = graphql<
  Api.GetActiveSystemFaultsQuery,
  Api.GetActiveSystemFaultsQueryVariables
>(`
  query GetActiveSystemFaults($systemId: ID!, $page: Int, $pageSize: Int) {
    getActiveSystemFaults(id: $systemId, page: $page, pageSize: $pageSize) {
      ${page(`${FAULT} status { __typename } __typename`)}
      __typename
    }
  }
`);

export const getSystemFaults = graphql<Api.GetSystemFaultsQuery, Api.GetSystemFaultsQueryVariables>(`
  query getSystemFaults($systemId: ID!, $page: Int, $pageSize: Int) {
    getSystemFaults(id: $systemId, page: $page, pageSize: $pageSize) {
      ${page(FAULT_IN_HISTORY)}
    }
  }
`);

export const getFaultDetails = graphql<Api.GetFaultDetailsQuery, Api.GetFaultDetailsQueryVariables>(`
  query getFaultDetails($faultId: ID!) {
    getFaultDetails(id: $faultId) {
      id code name header description is_active model_number serial_number reported_at
      resolved_at
      status { ${ENTITY_STATUS} __typename }
      corrective_actions { value __typename }
      possible_causes { value __typename }
      __typename
    }
  }
`);

export const getDashboardCriticalFaults = graphql<
  Api.GetDashboardCriticalFaultsQuery,
  Api.GetDashboardCriticalFaultsQueryVariables
>(`
  query getDashboardCriticalFaults($page: Int, $pageSize: Int) {
    getDashboardCriticalFaults(page: $page, pageSize: $pageSize) {
      ${page('id header code status { id name } reported_at customer_id system_id')}
    }
  }
`);
