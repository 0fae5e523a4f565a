import { graphql } from './document';
import type * as Api from './schema.generated';
import { REGION, EQUIPMENT_FAMILY } from './selections';

export const GET_CLIMATE_ZONE_SETTINGS = graphql<
  Api.GetClimateZoneSettingsQuery,
  Api.GetClimateZoneSettingsQueryVariables
>(`
  query GetClimateZoneSettings {
    getClimateZoneSettings {
      climateZoneSetting {
        id
        climate_zone
        name
        operating_model
        refrigerant_type
        settings
        created_at
        updated_at
      }
      brandProfileSetting {
        id
        brand
        settings
        created_at
        updated_at
      }
    }
  }
`);

export const GET_CLIMATE_ZONE_MAPPING = graphql<
  Api.GetClimateZoneMappingQuery,
  Api.GetClimateZoneMappingQueryVariables
>(`
  query GetClimateZoneMapping {
    getClimateZoneMapping {
      usClimateZone { id county climate_zone created_at updated_at state { ${REGION} } }
      canadaClimateZone { id latitude longitude climate_zone created_at updated_at }
    }
  }
`);

export const GET_THERMOSTAT_PROTOCOL = graphql<
  Api.GetThermostatProtocolQuery,
  Api.GetThermostatProtocolQueryVariables
>(`
  query GetThermostatProtocol {
    getThermostatProtocol {
      id
      name
      is_orvik_brand
      is_tovrel_brand
      is_halvern_brand
      created_at
      updated_at
    }
  }
`);

export const GET_THERMOSTAT_MODELS = graphql<
  Api.ReferenceGetThermostatModelsQuery,
  Api.ReferenceGetThermostatModelsQueryVariables
>(`
  query GetThermostatModels($type: ThermostatModelType) {
    getThermostatModels(type: $type) {
      id
      name
      type
    }
  }
`);

export const GET_EQUIPMENT_MODELS = graphql<
  Api.ReferenceGetEquipmentModelsQuery,
  Api.ReferenceGetEquipmentModelsQueryVariables
>(`
  query GetEquipmentModels($input: equipmentModelInput) {
    getEquipmentModels(input: $input) {
      ${EQUIPMENT_FAMILY}
      operating_model refrigerant_type efficiency_type is_orvik_brand is_halvern_brand
      is_tovrel_brand
    }
  }
`);

export const GET_EQUIPMENT_SETTINGS = graphql<
  Api.GetEquipmentSettingsQuery,
  Api.GetEquipmentSettingsQueryVariables
>(`
  query GetEquipmentSettings {
    getEquipmentSettings {
      id
      name
      operating_model
      settings
      refrigerant_type
      created_at
      updated_at
    }
  }
`);

export const LIST_OPTIONS = graphql<Api.ListOptionsQuery, Api.ListOptionsQueryVariables>(`
  query ListOptions {
    listOptions {
      id
      type
      tonnage
      liquid_pipe
      vapor_pipe
      pipe_length_min
      pipe_length_max
      indoor_coil_installed
      coil_type
      refrigerant_type
      efficiency_type
      a
      b
      c
      d
    }
  }
`);
