import { graphql } from './document';
import type * as Api from './schema.generated';
import { EQUIPMENT_FAMILY } from './selections';

/** What a user without an organisation may read with the API key, in requests without variables. */
const FAMILY = `${EQUIPMENT_FAMILY} operating_model is_orvik_brand is_tovrel_brand is_halvern_brand`;

export const GET_SYSTEM_PROFILES_WITHOUT_ORG = graphql<
  Api.GetSystemProfilesWithoutOrgQuery,
  Api.GetSystemProfilesWithoutOrgQueryVariables
>(`
  query GetSystemProfiles {
    getSystemProfiles {
      id
      name
      description
      thermostat_protocol_id
      settings
      type
      organization_id
      updated_at
      device_id
      thermostat_protocol { id name }
      thermostat_model { id name type }
      equipment_models { ${FAMILY} }
    }
  }
`);

export const GET_EQUIPMENT_MODELS_WITHOUT_ORG = graphql<
  Api.GetEquipmentModelsWithoutOrgQuery,
  Api.GetEquipmentModelsWithoutOrgQueryVariables
>(`
  query GetEquipmentModels {
    getEquipmentModels(input: { protocolName: All, is_system_profile_supported: true }) {
      ${FAMILY}
    }
  }
`);
