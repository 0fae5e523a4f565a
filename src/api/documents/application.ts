import { graphql } from './document';
import type * as Api from './schema.generated';
import { page } from './selections';

const MAINTENANCE_TEXT = `
  message
  popup_content {
    title
    message
    footer_message
    button { text link }
    image { caption link }
  }
`;

export const GET_APP_VERSION = graphql<Api.GetAppVersionQuery, Api.GetAppVersionQueryVariables>(`
  query GetAppVersion($app: APP) {
    getAppVersion(app: $app) {
      ios_supported_version
      ios_current_version
      android_supported_version
      android_current_version
      optional_message
      force_message
    }
  }
`);

export const getApplicationUpdateVisible = graphql<
  Api.GetApplicationUpdateVisibleQuery,
  Api.GetApplicationUpdateVisibleQueryVariables
>(`
  query GetApplicationUpdateVisible($user_id: ID!, $device_type: DeviceType!) {
    getApplicationUpdateVisible(user_id: $user_id, device_type: $device_type) {
      is_seen
      display_whatsnew
    }
  }
`);

export const setApplicationUpdateVisible = graphql<
  Api.SetApplicationUpdateVisibleMutation,
  Api.SetApplicationUpdateVisibleMutationVariables
>(`
  mutation UpdateApplicationUpdatesVisible($user_id: ID!, $device_type: DeviceType!) {
    updateApplicationUpdateVisible(user_id: $user_id, device_type: $device_type)
  }
`);

export const getMaintenanceNotifications = graphql<
  Api.GetMaintenanceNotificationsQuery,
  Api.GetMaintenanceNotificationsQueryVariables
>(`
  query GetMaintenanceNotifications($app: APP!, $platform: DeviceType!) {
    maintenanceNotifications(app: $app, platform: $platform) {
      id severity
      translations {
        en { ${MAINTENANCE_TEXT} } fr { ${MAINTENANCE_TEXT} } es { ${MAINTENANCE_TEXT} }
      }
      maintenance_type start_date end_date
    }
  }
`);

export const getNewsData = graphql<Api.GetNewsDataQuery, Api.GetNewsDataQueryVariables>(`
  query GetNewsData($pageSize: Int, $page: Int, $filter: NewsFilter, $sortBy: SupportSort) {
    getNewsList(pageSize: $pageSize, page: $page, filter: $filter, sortBy: $sortBy) {
      ${page('id title description image published created_at published_at')}
    }
  }
`);

const NEWS = 'id title description image published created_at';

export const onNewsCreate = graphql<Api.OnNewsCreateSubscription, Api.OnNewsCreateSubscriptionVariables>(`
  subscription { onNewsCreate { ${NEWS} } }
`);

export const onNewsUpdate = graphql<Api.OnNewsUpdateSubscription, Api.OnNewsUpdateSubscriptionVariables>(`
  subscription { onNewsUpdate { ${NEWS} } }
`);

export const onNewsDelete = graphql<Api.OnNewsDeleteSubscription, Api.OnNewsDeleteSubscriptionVariables>(`
  subscription {
    onNewsDelete {
      id
    }
  }
`);

export const GET_FAQ_DATA = graphql<Api.GetFaqDataQuery, Api.GetFaqDataQueryVariables>(`
  query GetFaqResults($filter: FaqFilter, $sortBy: SupportSort, $brand: ApplicationBrand) {
    getFaqs(filter: $filter, sortBy: $sortBy, brand: $brand) {
      id
      question
      answer
      published
    }
  }
`);
