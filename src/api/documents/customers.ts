import { graphql } from './document';
import type * as Api from './schema.generated';
import { ENTITY_STATUS, SYSTEM_IN_LOCATION, SYSTEM, ASSIGNED_USER, customer, page } from './selections';

export const getCustomers = graphql<Api.GetCustomersQuery, Api.GetCustomersQueryVariables>(`
  query GetCustomers(
    $query: String
    $pageSize: Int
    $page: Int
    $orderBy: [OrderBy]
    $sortBy: [CustomerSortByOptions]
    $filter: [ListingFilterValue!]
  ) {
    getCustomers(
      query: $query
      pageSize: $pageSize
      page: $page
      orderBy: $orderBy
      sortBy: $sortBy
      filter: $filter
    ) {
      ${page('id first_name last_name email phone_number status { name } locations { address_1 home_sold }')}
    }
  }
`);

export const getCustomer = graphql<Api.GetCustomerQuery, Api.GetCustomerQueryVariables>(`
  query GetCustomer($id: ID!) {
    getCustomer(id: $id) {
      ${customer(`${SYSTEM} showReports`)}
    }
  }
`);

export const getAssignedUsers = graphql<Api.GetAssignedUsersQuery, Api.GetAssignedUsersQueryVariables>(`
  query GetCustomer($id: ID!) {
    getCustomer(id: $id) {
      id assigned_users { ${ASSIGNED_USER} }
    }
  }
`);

export const InvitedCustomersQuery = graphql<Api.InvitedCustomersQuery, Api.InvitedCustomersQueryVariables>(`
  query InvitedCustomersQuery(
    $page: Int
    $pageSize: Int
    $orderBy: [OrderBy]
    $sortBy: [InvitedCustomerSortByOptions]
  ) {
    getInvitedCustomers(page: $page, pageSize: $pageSize, orderBy: $orderBy, sortBy: $sortBy) {
      ${page('id email type invitation_created_at invitation_declined_at __typename')}
      __typename
    }
  }
`);

export const getInvitedCustomersCount = graphql<
  Api.GetInvitedCustomersCountQuery,
  Api.GetInvitedCustomersCountQueryVariables
>(`
  query GetInvitedCustomers {
    getCustomerCount {
      active
      invited
    }
  }
`);

export const getUsersToAssignCustomer = graphql<
  Api.GetUsersToAssignCustomerQuery,
  Api.GetUsersToAssignCustomerQueryVariables
>(`
  query getUsersToAssignCustomer {
    getUsersToAssignCustomer {
      ${ASSIGNED_USER}
    }
  }
`);

export const updateCustomer = graphql<Api.UpdateCustomerMutation, Api.UpdateCustomerMutationVariables>(`
  mutation UpdateCustomer($customer: UpdateCustomerInput!) {
    updateCustomer(customer: $customer) {
      organization_id
      ${customer(`${SYSTEM_IN_LOCATION} showReports`)}
    }
  }
`);

export const deleteCustomer = graphql<Api.DeleteCustomerMutation, Api.DeleteCustomerMutationVariables>(`
  mutation DeleteCustomer($id: ID!) {
    deleteCustomer(id: $id) {
      id
    }
  }
`);

export const inviteCustomers = graphql<Api.InviteCustomersMutation, Api.InviteCustomersMutationVariables>(`
  mutation ($email: String!) {
    inviteCustomers(email: $email)
  }
`);

export const resendCustomerInvitation = graphql<
  Api.ResendCustomerInvitationMutation,
  Api.ResendCustomerInvitationMutationVariables
>(`
  mutation ResendCustomerInvitation($id: ID!) {
    resendCustomerInvitation(id: $id) {
      id
    }
  }
`);

export const assignUsersToCustomer = graphql<
  Api.AssignUsersToCustomerMutation,
  Api.AssignUsersToCustomerMutationVariables
>(`
  mutation assignUsersToCustomer($customerId: ID!, $user_ids: [ID!]!) {
    assignUsersToCustomer(id: $customerId, user_ids: $user_ids) {
      id
      users {
        id
      }
      organization_id
    }
  }
`);

export const refreshCustomerDetail = graphql<
  Api.RefreshCustomerDetailMutation,
  Api.RefreshCustomerDetailMutationVariables
>(`
  mutation refresh($customer_id: ID!) {
    refresh(customer_id: $customer_id)
  }
`);

export const onCustomerCreate = graphql<
  Api.OnCustomerCreateSubscription,
  Api.OnCustomerCreateSubscriptionVariables
>(`
  subscription onCustomerCreate($OrganizationId: ID!) {
    onCustomerCreate(organization_id: $OrganizationId) {
      id first_name last_name organization_id status { ${ENTITY_STATUS} }
    }
  }
`);

export const onCustomerDelete = graphql<
  Api.OnCustomerDeleteSubscription,
  Api.OnCustomerDeleteSubscriptionVariables
>(`
  subscription onCustomerDelete($OrganizationId: ID!) {
    onCustomerDelete(organization_id: $OrganizationId) {
      id
      organization_id
    }
  }
`);

export const onCustomerStatusUpdate = graphql<
  Api.OnCustomerStatusUpdateSubscription,
  Api.OnCustomerStatusUpdateSubscriptionVariables
>(`
  subscription onCustomerStatusUpdate($OrganizationId: ID!) {
    onCustomerStatusUpdate(organization_id: $OrganizationId) {
      id status { ${ENTITY_STATUS} }
    }
  }
`);

export const onCustomerUpdate = graphql<
  Api.OnCustomerUpdateSubscription,
  Api.OnCustomerUpdateSubscriptionVariables
>(`
  subscription onCustomerUpdate($OrganizationId: ID!) {
    onCustomerUpdate(organization_id: $OrganizationId) {
      id first_name last_name email phone_number
      status { ${ENTITY_STATUS} }
      locations { address_1 }
    }
  }
`);

export const onCustomerUpdateUsingCustomerID = graphql<
  Api.OnCustomerUpdateUsingCustomerIDSubscription,
  Api.OnCustomerUpdateUsingCustomerIDSubscriptionVariables
>(`
  subscription onCustomerUpdate($CustomerId: ID!) {
    onCustomerUpdate(id: $CustomerId) {
      ${customer(`${SYSTEM_IN_LOCATION} showReports`)}
    }
  }
`);

export const CustomersWidgetInvitationCreated = graphql<
  Api.CustomersWidgetInvitationCreatedSubscription,
  Api.CustomersWidgetInvitationCreatedSubscriptionVariables
>(`
  subscription CustomersWidgetInvitationCreated($OrganizationId: ID!) {
    onInvitedCustomerCreate(organization_id: $OrganizationId) {
      id
    }
  }
`);

export const CustomersWidgetInvitationDeleted = graphql<
  Api.CustomersWidgetInvitationDeletedSubscription,
  Api.CustomersWidgetInvitationDeletedSubscriptionVariables
>(`
  subscription CustomersWidgetInvitationDeleted($OrganizationId: ID!) {
    onInvitedCustomerDelete(organization_id: $OrganizationId) {
      id
    }
  }
`);

export const onInvitedCustomerDecline = graphql<
  Api.OnInvitedCustomerDeclineSubscription,
  Api.OnInvitedCustomerDeclineSubscriptionVariables
>(`
  subscription onInvitedCustomerDecline($OrganizationId: ID!) {
    onInvitedCustomerDecline(organization_id: $OrganizationId) {
      id
    }
  }
`);

export const onCustomerAssignmentUpdate = graphql<
  Api.OnCustomerAssignmentUpdateSubscription,
  Api.OnCustomerAssignmentUpdateSubscriptionVariables
>(`
  subscription onCustomerAssignmentUpdate($customerId: ID) {
    onCustomerAssignmentUpdate(id: $customerId) {
      id
      organization_id
    }
  }
`);

export const onUserAssignmentUpdateUsingUserId = graphql<
  Api.OnUserAssignmentUpdateUsingUserIdSubscription,
  Api.OnUserAssignmentUpdateUsingUserIdSubscriptionVariables
>(`
  subscription onUserAssignmentUpdate($UserId: ID) {
    onUserAssignmentUpdate(id: $UserId) {
      id
      organization_id
    }
  }
`);

export const CustomerCountUpdateQuery = graphql<
  Api.CustomerCountUpdateQuerySubscription,
  Api.CustomerCountUpdateQuerySubscriptionVariables
>(`
  subscription ($organizationId: ID!) {
    onCustomerCountUpdate(organization_id: $organizationId) {
      organization_id
      customer_count {
        active
        invited
      }
    }
  }
`);
