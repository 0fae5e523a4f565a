import { graphql } from './document';
import type * as Api from './schema.generated';
import { ENTITY_STATUS, REGION, SYSTEM_IN_LOCATION, location } from './selections';

export const getCountries = graphql<Api.GetCountriesQuery, Api.GetCountriesQueryVariables>(`
  query GetCountries {
    getCountries {
      ${REGION}
    }
  }
`);

export const GET_COUNTRIES = getCountries;

export const getStates = graphql<Api.GetStatesQuery, Api.GetStatesQueryVariables>(`
  query GetStates($id: ID!) {
    getStates(id: $id) {
      ${REGION}
    }
  }
`);

export const GET_STATES = getStates;

export const getLocations = graphql<Api.GetLocationsQuery, Api.GetLocationsQueryVariables>(`
  query GetLocations($filter: [ListingFilterValue!]) {
    getLocations(filter: $filter) {
      id address_1 address_2 city home_sold
      state { id short_code }
      zip_code
      country { id name }
      latitude longitude customer_id
      status { ${ENTITY_STATUS} }
      systems { id name status { ${ENTITY_STATUS} } }
    }
  }
`);

export const validateLocation = graphql<Api.ValidateLocationQuery, Api.ValidateLocationQueryVariables>(`
  query validateLocation($location: CreateLocationInput!) {
    validateLocation(location: $location)
  }
`);

export const updateLocation = graphql<Api.UpdateLocationMutation, Api.UpdateLocationMutationVariables>(`
  mutation UpdateLocation($location: UpdateLocationInput!) {
    updateLocation(location: $location) {
      organization_id ${location(SYSTEM_IN_LOCATION)}
    }
  }
`);

export const deleteLocation = graphql<Api.DeleteLocationMutation, Api.DeleteLocationMutationVariables>(`
  mutation DeleteLocation($id: ID!) {
    deleteLocation(id: $id) {
      id
      customer_id
      organization_id
    }
  }
`);

export const onLocationCreateUsingCustomerId = graphql<
  Api.OnLocationCreateUsingCustomerIdSubscription,
  Api.OnLocationCreateUsingCustomerIdSubscriptionVariables
>(`
  subscription onLocationCreate($customerId: ID!) {
    onLocationCreate(customer_id: $customerId) {
      ${location(SYSTEM_IN_LOCATION)}
    }
  }
`);

export const onLocationUpdateUsingCustomerId = graphql<
  Api.OnLocationUpdateUsingCustomerIdSubscription,
  Api.OnLocationUpdateUsingCustomerIdSubscriptionVariables
>(`
  subscription onLocationUpdate($customerId: ID!) {
    onLocationUpdate(customer_id: $customerId) {
      ${location(SYSTEM_IN_LOCATION)}
    }
  }
`);

export const onLocationStatusUpdateUsingCustomerId = graphql<
  Api.OnLocationStatusUpdateUsingCustomerIdSubscription,
  Api.OnLocationStatusUpdateUsingCustomerIdSubscriptionVariables
>(`
  subscription onLocationStatusUpdate($customerId: ID!) {
    onLocationStatusUpdate(customer_id: $customerId) {
      id organization_id status { ${ENTITY_STATUS} }
    }
  }
`);

export const onLocationDeleteUsingCustomerId = graphql<
  Api.OnLocationDeleteUsingCustomerIdSubscription,
  Api.OnLocationDeleteUsingCustomerIdSubscriptionVariables
>(`
  subscription onLocationDelete($customerId: ID!) {
    onLocationDelete(customer_id: $customerId) {
      id
      organization_id
    }
  }
`);

export const onLocationCreate = graphql<
  Api.OnLocationCreateSubscription,
  Api.OnLocationCreateSubscriptionVariables
>(`
  subscription onLocationCreate($OrganizationId: ID!) {
    onLocationCreate(organization_id: $OrganizationId) {
      ${location(SYSTEM_IN_LOCATION)}
    }
  }
`);

export const onLocationUpdate = graphql<
  Api.OnLocationUpdateSubscription,
  Api.OnLocationUpdateSubscriptionVariables
>(`
  subscription onLocationUpdate($OrganizationId: ID!) {
    onLocationUpdate(organization_id: $OrganizationId) {
      ${location(SYSTEM_IN_LOCATION)}
    }
  }
`);

export const onLocationStatusUpdate = graphql<
  Api.OnLocationStatusUpdateSubscription,
  Api.OnLocationStatusUpdateSubscriptionVariables
>(`
  subscription onLocationStatusUpdate($OrganizationId: ID!) {
    onLocationStatusUpdate(organization_id: $OrganizationId) {
      id organization_id status { ${ENTITY_STATUS} }
    }
  }
`);

export const onLocationDelete = graphql<
  Api.OnLocationDeleteSubscription,
  Api.OnLocationDeleteSubscriptionVariables
>(`
  subscription onLocationDelete($OrganizationId: ID!) {
    onLocationDelete(organization_id: $OrganizationId) {
      id
      organization_id
    }
  }
`);
