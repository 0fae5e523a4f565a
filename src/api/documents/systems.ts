import { graphql } from './document';
import type * as Api from './schema.generated';
import { ENTITY_STATUS, THERMOSTAT, EQUIPMENT, SYSTEM_IN_LOCATION, SYSTEM } from './selections';

export const getSystem = graphql<Api.GetSystemQuery, Api.GetSystemQueryVariables>(`
  query GetSystem($id: ID!) {
    getSystem(id: $id) {
      id name customer_id location_id organization_id type showReports
      status { ${ENTITY_STATUS} }
      thermostats { ${THERMOSTAT} system_id thermostat_protocol { id } model }
      equipments { ${EQUIPMENT} system_id equipment_model { id } manual_serial_number }
    }
  }
`);

export const createSystem = graphql<Api.CreateSystemMutation, Api.CreateSystemMutationVariables>(`
  mutation CreateSystem($system: CreateSystemInput!) {
    createSystem(system: $system) {
      ${SYSTEM} type showReports
    }
  }
`);

export const updateSystem = graphql<Api.UpdateSystemMutation, Api.UpdateSystemMutationVariables>(`
  mutation UpdateSystem($system: UpdateSystemInput!) {
    updateSystem(system: $system) {
      ${SYSTEM} showReports
    }
  }
`);

export const deleteSystem = graphql<Api.DeleteSystemMutation, Api.DeleteSystemMutationVariables>(`
  mutation DeleteSystem($id: ID!) {
    deleteSystem(id: $id) {
      id
      customer_id
      organization_id
      location_id
    }
  }
`);

export const onSystemCreate = graphql<
  Api.OnSystemCreateSubscription,
  Api.OnSystemCreateSubscriptionVariables
>(`
  subscription onSystemCreate($OrganizationId: ID!) {
    onSystemCreate(organization_id: $OrganizationId) {
      ${SYSTEM_IN_LOCATION} location_id
    }
  }
`);

export const onSystemUpdate = graphql<
  Api.OnSystemUpdateSubscription,
  Api.OnSystemUpdateSubscriptionVariables
>(`
  subscription onSystemUpdate($OrganizationId: ID!) {
    onSystemUpdate(organization_id: $OrganizationId) {
      ${SYSTEM_IN_LOCATION} location_id
    }
  }
`);

export const onSystemDelete = graphql<
  Api.OnSystemDeleteSubscription,
  Api.OnSystemDeleteSubscriptionVariables
>(`
  subscription onSystemDelete($OrganizationId: ID!) {
    onSystemDelete(organization_id: $OrganizationId) {
      id
      organization_id
      location_id
    }
  }
`);

export const onSystemCreateUsingCustomerID = graphql<
  Api.OnSystemCreateUsingCustomerIDSubscription,
  Api.OnSystemCreateUsingCustomerIDSubscriptionVariables
>(`
  subscription onSystemCreate($CustomerId: ID!) {
    onSystemCreate(customer_id: $CustomerId) {
      ${SYSTEM_IN_LOCATION} location_id
    }
  }
`);

export const onSystemUpdateUsingCustomerID = graphql<
  Api.OnSystemUpdateUsingCustomerIDSubscription,
  Api.OnSystemUpdateUsingCustomerIDSubscriptionVariables
>(`
  subscription onSystemUpdate($CustomerId: ID!) {
    onSystemUpdate(customer_id: $CustomerId) {
      ${SYSTEM_IN_LOCATION} location_id
    }
  }
`);

export const onSystemDeleteUsingCustomerID = graphql<
  Api.OnSystemDeleteUsingCustomerIDSubscription,
  Api.OnSystemDeleteUsingCustomerIDSubscriptionVariables
>(`
  subscription onSystemDelete($CustomerId: ID!) {
    onSystemDelete(customer_id: $CustomerId) {
      id
      organization_id
      location_id
    }
  }
`);

export const onSystemStatusUpdate = graphql<
  Api.OnSystemStatusUpdateSubscription,
  Api.OnSystemStatusUpdateSubscriptionVariables
>(`
  subscription onSystemStatusUpdate($OrganizationId: ID!) {
    onSystemStatusUpdate(organization_id: $OrganizationId) {
      id organization_id customer_id location_id status { ${ENTITY_STATUS} }
    }
  }
`);
