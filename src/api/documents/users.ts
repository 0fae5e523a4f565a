import { graphql } from './document';
import type * as Api from './schema.generated';

export const getUserPreference = graphql<Api.GetUserPreferenceQuery, Api.GetUserPreferenceQueryVariables>(`
  query GetUserPreference {
    getUserPreference {
      isvalid
      role_id
      organization_id
      user_id
      brand
      allowed_platforms
    }
  }
`);

export const GET_NOTIFICATION_PREF = graphql<
  Api.GetNotificationPrefQuery,
  Api.GetNotificationPrefQueryVariables
>(`
  query GetNotificationPref {
    getUserPreference {
      user_preferences {
        send_email_critical
        temperature
      }
    }
  }
`);

export const getProfile = graphql<Api.GetProfileDataQuery, Api.GetProfileDataQueryVariables>(`
  query GetProfile {
    getProfile {
      id
      email
      first_name
      last_name
      phone_number
      role {
        id
        name
      }
    }
  }
`);

export const getProfileInfo = getProfile;
export const GET_PROFILE_DATA = getProfile;

export const getWidgetMembers = graphql<Api.GetWidgetMembersQuery, Api.GetWidgetMembersQueryVariables>(`
  query WidgetMembers {
    getUserCount {
      admin
      technician
      installer
      __typename
    }
  }
`);

export const updateUserName = graphql<Api.UpdateUserNameMutation, Api.UpdateUserNameMutationVariables>(`
  mutation updateUserName {
    updateUserName
  }
`);

export const UPDATE_PROFILE = graphql<Api.UpdateProfileMutation, Api.UpdateProfileMutationVariables>(`
  mutation UpdateProfile($user: UpdateProfileInput!) {
    updateProfile(user: $user) {
      id
      email
      first_name
      last_name
      phone_number
      role {
        id
        name
      }
    }
  }
`);

export const UPDATE_NOTIFICATION_PREF = graphql<
  Api.UpdateNotificationPrefMutation,
  Api.UpdateNotificationPrefMutationVariables
>(`
  mutation updateUserPreference($preferences: UserPreferenceDataInput!) {
    updateUserPreference(preferences: $preferences)
  }
`);

export const DELETE_ACCOUNT = graphql<Api.DeleteAccountMutation, Api.DeleteAccountMutationVariables>(`
  mutation DeleteAccount($id: ID!) {
    deleteUser(id: $id) {
      id
    }
  }
`);

export const onUserCountUpdate = graphql<
  Api.OnUserCountUpdateSubscription,
  Api.OnUserCountUpdateSubscriptionVariables
>(`
  subscription WidgetMembers($organizationId: ID!) {
    onUserCountUpdate(organization_id: $organizationId) {
      user_count {
        admin
        technician
        installer
      }
    }
  }
`);
