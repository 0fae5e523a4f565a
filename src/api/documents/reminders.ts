import { graphql } from './document';
import type * as Api from './schema.generated';
import { page } from './selections';

export const getActiveSystemReminders = graphql<
  Api.GetActiveSystemRemindersQuery,
  Api.GetActiveSystemRemindersQueryVariables
>(`
  query GetActiveSystemReminders($systemId: ID!, $page: Int, $pageSize: Int) {
    getActiveSystemReminders(id: $systemId, page: $page, pageSize: $pageSize) {
      ${page('id type reported_at __typename')} __typename
    }
  }
`);

export const getDashboardActiveReminders = graphql<
  Api.GetDashboardActiveRemindersQuery,
  Api.GetDashboardActiveRemindersQueryVariables
>(`
  query getDashboardActiveReminders($page: Int, $pageSize: Int) {
    getDashboardActiveReminders(page: $page, pageSize: $pageSize) {
      ${page('id type reported_at system_id customer_id __typename')} __typename
    }
  }
`);
