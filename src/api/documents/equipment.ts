import { graphql } from './document';
import type * as Api from './schema.generated';
import { ENTITY_STATUS, EQUIPMENT } from './selections';

export const getEquipments = graphql<Api.GetEquipmentsQuery, Api.GetEquipmentsQueryVariables>(`
  query GetEquipments($id: ID!) {
    getEquipments(id: $id) {
      ${EQUIPMENT} manual_serial_number
    }
  }
`);

export const getEquipmentModels = graphql<
  Api.EquipmentGetEquipmentModelsQuery,
  Api.EquipmentGetEquipmentModelsQueryVariables
>(`
  query GetEquipmentModels {
    getEquipmentModels {
      id
      prefix
      name
      type
    }
  }
`);

export const createEquipment = graphql<Api.CreateEquipmentMutation, Api.CreateEquipmentMutationVariables>(`
  mutation CreateEquipment($equipment: CreateEquipmentInput!) {
    createEquipment(equipment: $equipment) {
      ${EQUIPMENT} system_id organization_id
    }
  }
`);

export const updateEquipment = graphql<Api.UpdateEquipmentMutation, Api.UpdateEquipmentMutationVariables>(`
  mutation UpdateEquipment($equipment: UpdateEquipmentInput!) {
    updateEquipment(equipment: $equipment) {
      ${EQUIPMENT} system_id organization_id manual_serial_number
    }
  }
`);

export const deleteEquipment = graphql<Api.DeleteEquipmentMutation, Api.DeleteEquipmentMutationVariables>(`
  mutation DeleteEquipment($id: ID!) {
    deleteEquipment(id: $id) {
      id
      system_id
      organization_id
    }
  }
`);

export const onEquipmentCreate = graphql<
  Api.OnEquipmentCreateSubscription,
  Api.OnEquipmentCreateSubscriptionVariables
>(`
  subscription onEquipmentCreate($SystemId: ID!) {
    onEquipmentCreate(system_id: $SystemId) {
      ${EQUIPMENT}
    }
  }
`);

export const onEquipmentUpdate = graphql<
  Api.OnEquipmentUpdateSubscription,
  Api.OnEquipmentUpdateSubscriptionVariables
>(`
  subscription onEquipmentUpdate($SystemId: ID!) {
    onEquipmentUpdate(system_id: $SystemId) {
      id
      model_number
      serial_number
      manual_serial_number
      name
      thermostat_id
      type
      status {
        id
        name
      }
    }
  }
`);

export const onEquipmentStatusUpdate = graphql<
  Api.OnEquipmentStatusUpdateSubscription,
  Api.OnEquipmentStatusUpdateSubscriptionVariables
>(`
  subscription onEquipmentStatusUpdate($SystemId: ID, $OrganizationId: ID) {
    onEquipmentStatusUpdate(organization_id: $OrganizationId, system_id: $SystemId) {
      id organization_id system_id status { ${ENTITY_STATUS} }
    }
  }
`);

export const onEquipmentDelete = graphql<
  Api.OnEquipmentDeleteSubscription,
  Api.OnEquipmentDeleteSubscriptionVariables
>(`
  subscription onEquipmentDelete($SystemId: ID!) {
    onEquipmentDelete(system_id: $SystemId) {
      id
    }
  }
`);
