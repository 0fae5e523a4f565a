import { graphql } from './document';
import type * as Api from './schema.generated';

export const getDashboardSystemHealth = graphql<
  Api.GetDashboardSystemHealthQuery,
  Api.GetDashboardSystemHealthQueryVariables
>(`
  query GetDashboardSystemHealth {
    getDashboardSystemHealth {
      critical {
        per_value
        num_value
      }
      minor {
        per_value
        num_value
      }
      reminder {
        per_value
        num_value
      }
      online {
        per_value
        num_value
      }
    }
  }
`);

export const getDashboardSystemAccess = graphql<
  Api.GetDashboardSystemAccessQuery,
  Api.GetDashboardSystemAccessQueryVariables
>(`
  query GetDashboardSystemAccess {
    getDashboardSystemAccess {
      edit {
        per_value
        num_value
      }
      view {
        per_value
        num_value
      }
      no_access {
        per_value
        num_value
      }
      offline {
        per_value
        num_value
      }
    }
  }
`);

export const getDashboardWidgets = graphql<
  Api.GetDashboardWidgetsQuery,
  Api.GetDashboardWidgetsQueryVariables
>(`
  query GetDashboardWidgets {
    getDashboardWidgets {
      id
      name
      type
    }
  }
`);

export const getUserDashboardPreference = graphql<
  Api.GetUserDashboardPreferenceQuery,
  Api.GetUserDashboardPreferenceQueryVariables
>(`
  query GetUserPreference {
    getUserPreference {
      dashboards {
        id
        name
        type
      }
    }
  }
`);

export const updateDashboardPreference = graphql<
  Api.UpdateDashboardPreferenceMutation,
  Api.UpdateDashboardPreferenceMutationVariables
>(`
  mutation updateDashboardPreference($dashboards: [ID!]) {
    updateDashboardPreference(dashboards: $dashboards)
  }
`);
