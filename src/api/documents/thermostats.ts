import { graphql } from './document';
import type * as Api from './schema.generated';
import { ENTITY_STATUS, THERMOSTAT, FAULT } from './selections';

export const getThermostats = graphql<Api.GetThermostatsQuery, Api.GetThermostatsQueryVariables>(`
  query GetThermostats($id: ID!) {
    getThermostats(id: $id) {
      ${THERMOSTAT} model
    }
  }
`);

export const getThermostatModels = graphql<
  Api.ThermostatsGetThermostatModelsQuery,
  Api.ThermostatsGetThermostatModelsQueryVariables
>(`
  query GetThermostatModels {
    getThermostatModels(type: AxoLite) {
      id
      name
    }
  }
`);

export const getThermostatInformation = graphql<
  Api.GetThermostatInformationQuery,
  Api.GetThermostatInformationQueryVariables
>(`
  query ThermostatPreview($certificateId: String!, $serialNumber: String!) {
    getThermostatInformation(certificate_id: $certificateId, serial_number: $serialNumber) {
      equipments { model_number serial_number name type status { ${ENTITY_STATUS} } }
      status { ${ENTITY_STATUS} }
    }
  }
`);

export const getThermostatDetails = graphql<
  Api.GetThermostatDetailsQuery,
  Api.GetThermostatDetailsQueryVariables
>(`
  query GetThermostatDetails($id: ID!) {
    getThermostatDetails(id: $id) {
      datamap
      expired_at
      access_level
      name
      thermostat_protocol {
        id
        name
      }
      performance_category {
        id
        name
        performance_metrics {
          id
          name
        }
      }
    }
  }
`);

export const getThermostatAlerts = graphql<
  Api.GetThermostatAlertsQuery,
  Api.GetThermostatAlertsQueryVariables
>(`
  query getThermostatAlerts($thermostatId: ID!, $range: ThermostatGraphRangeInput!) {
    getThermostatAlerts(id: $thermostatId, range: $range) {
      ${FAULT}
    }
  }
`);

export const getThermostatMetricRange = graphql<
  Api.GetThermostatMetricRangeQuery,
  Api.GetThermostatMetricRangeQueryVariables
>(`
  query GetThermostatMetricRange($thermostat_id: ID!) {
    getThermostatMetricRange(thermostat_id: $thermostat_id) {
      start_date
      end_date
    }
  }
`);

export const createThermostat = graphql<Api.CreateThermostatMutation, Api.CreateThermostatMutationVariables>(`
  mutation CreateThermostat($thermostat: CreateThermostatInput!) {
    createThermostat(thermostat: $thermostat) {
      ${THERMOSTAT} system_id
    }
  }
`);

export const updateThermostat = graphql<Api.UpdateThermostatMutation, Api.UpdateThermostatMutationVariables>(`
  mutation UpdateThermostat($thermostat: UpdateThermostatInput!) {
    updateThermostat(thermostat: $thermostat) {
      ${THERMOSTAT} system_id
    }
  }
`);

export const deleteThermostat = graphql<Api.DeleteThermostatMutation, Api.DeleteThermostatMutationVariables>(`
  mutation DeleteThermostat($id: ID!) {
    deleteThermostat(id: $id) {
      id
      system_id
    }
  }
`);

export const sendAccessCode = graphql<Api.SendAccessCodeMutation, Api.SendAccessCodeMutationVariables>(`
  mutation ThermostatSendAccessCode($id: ID!) {
    sendAccessCode(id: $id) {
      status
      ambrix_email
    }
  }
`);

export const grantPermission = graphql<Api.GrantPermissionMutation, Api.GrantPermissionMutationVariables>(`
  mutation GrantPermission($id: ID!, $access_code: String!) {
    grantPermission(id: $id, access_code: $access_code)
  }
`);

export const updateThermostatSettings = graphql<
  Api.UpdateThermostatSettingsMutation,
  Api.UpdateThermostatSettingsMutationVariables
>(`
  mutation UpdateThermostatSettings($id: ID!, $data: String!) {
    updateThermostatSettings(id: $id, data: $data)
  }
`);

export const onThermostatCreate = graphql<
  Api.OnThermostatCreateSubscription,
  Api.OnThermostatCreateSubscriptionVariables
>(`
  subscription onThermostatCreate($SystemId: ID!) {
    onThermostatCreate(system_id: $SystemId) {
      ${THERMOSTAT}
    }
  }
`);

export const onThermostatUpdate = graphql<
  Api.OnThermostatUpdateSubscription,
  Api.OnThermostatUpdateSubscriptionVariables
>(`
  subscription onThermostatUpdate($SystemId: ID!) {
    onThermostatUpdate(system_id: $SystemId) {
      ${THERMOSTAT}
    }
  }
`);

export const onThermostatStatusUpdate = graphql<
  Api.OnThermostatStatusUpdateSubscription,
  Api.OnThermostatStatusUpdateSubscriptionVariables
>(`
  subscription onThermostatStatusUpdate($SystemId: ID, $OrganizationId: ID) {
    onThermostatStatusUpdate(organization_id: $OrganizationId, system_id: $SystemId) {
      id organization_id system_id status { ${ENTITY_STATUS} }
    }
  }
`);

/** The status of one thermostat, for the screen that shows it. */
export const ThermostatStatusUpdateWithThermostatId = graphql<
  Api.ThermostatStatusUpdateWithThermostatIdSubscription,
  Api.ThermostatStatusUpdateWithThermostatIdSubscriptionVariables
>(`
  subscription onThermostatStatusUpdate($SystemId: ID, $OrganizationId: ID, $ThermostatId: ID) {
    onThermostatStatusUpdate(system_id: $SystemId, organization_id: $OrganizationId, id: $ThermostatId) {
      id
      organization_id
      system_id
      status { ${ENTITY_STATUS} }
    }
  }
`);

export const onThermostatDelete = graphql<
  Api.OnThermostatDeleteSubscription,
  Api.OnThermostatDeleteSubscriptionVariables
>(`
  subscription onThermostatDelete($SystemId: ID!) {
    onThermostatDelete(system_id: $SystemId) {
      id
    }
  }
`);

export const ThermostatDatamapSubscription = graphql<
  Api.ThermostatDatamapSubscription,
  Api.ThermostatDatamapSubscriptionVariables
>(`
  subscription ThermostatDatamapSubscription($thermostatId: ID!) {
    onDataMapUpdate(thermostat_id: $thermostatId) {
      thermostat_id
      details
    }
  }
`);
