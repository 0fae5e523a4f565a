import { graphql } from './document';
import type * as Api from './schema.generated';
import { EQUIPMENT_FAMILY } from './selections';

const SYSTEM_PROFILE = `
  id
  name
  description
  thermostat_protocol_id
  settings
  type
  organization_id
  updated_at
  thermostat_protocol { id name }
  thermostat_model { id name type }
  equipment_models { ${EQUIPMENT_FAMILY} }
`;

export const GET_SYSTEM_PROFILES = graphql<Api.GetSystemProfilesQuery, Api.GetSystemProfilesQueryVariables>(`
  query GetSystemProfiles($thermostat_protocol_id: ID) {
    getSystemProfiles(thermostat_protocol_id: $thermostat_protocol_id) {
      ${SYSTEM_PROFILE}
    }
  }
`);

export const CREATE_SYSTEM_PROFILE = graphql<
  Api.CreateSystemProfileMutation,
  Api.CreateSystemProfileMutationVariables
>(`
  mutation CreateSystemProfile($system_profile: SystemProfileInput) {
    createSystemProfile(system_profile: $system_profile) {
      ${SYSTEM_PROFILE} device_id
    }
  }
`);

export const SYNC_SYSTEM_PROFILE_TO_CLOUD = graphql<
  Api.SyncSystemProfileToCloudMutation,
  Api.SyncSystemProfileToCloudMutationVariables
>(`
  mutation CreateSystemProfile($system_profile: SystemProfileInput) {
    createSystemProfile(system_profile: $system_profile) {
      id
    }
  }
`);

export const UPDATE_SYSTEM_PROFILE = graphql<
  Api.UpdateSystemProfileMutation,
  Api.UpdateSystemProfileMutationVariables
>(`
  mutation UpdateSystemProfile($system_profile: SystemProfileEditInput) {
    updateSystemProfile(system_profile: $system_profile) {
      ${SYSTEM_PROFILE} device_id
    }
  }
`);

export const DELETE_SYSTEM_PROFILE = graphql<
  Api.DeleteSystemProfileMutation,
  Api.DeleteSystemProfileMutationVariables
>(`
  mutation DeleteSystemProfile($id: ID!) {
    deleteSystemProfile(id: $id) {
      id
    }
  }
`);

export const GET_WRITABLE_KEYS = graphql<Api.GetWritableKeysQuery, Api.GetWritableKeysQueryVariables>(`
  query GetWritableKeys {
    getWritableKeys
  }
`);
