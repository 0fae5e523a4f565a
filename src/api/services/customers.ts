import {
  InvitedCustomersQuery,
  assignUsersToCustomer,
  deleteCustomer,
  getAssignedUsers,
  getCustomer,
  getCustomers,
  getInvitedCustomersCount,
  getUsersToAssignCustomer,
  inviteCustomers,
  refreshCustomerDetail,
  resendCustomerInvitation,
  updateCustomer,
} from '@/api/documents';
import type {
  GetCustomersQueryVariables,
  InvitedCustomersQueryVariables,
  UpdateCustomerInput,
} from '@/api/documents/schema.generated';
import { GraphqlExecutor } from '@/api/executor';
import { logged, present } from './answers';

/** The organisation's customers and their invitations. */
export class CustomerService {
  async getCustomers(params: GetCustomersQueryVariables) {
    return (await logged(GraphqlExecutor.execute(getCustomers, params))).data?.getCustomers;
  }

  async getInvitedCustomers(params: InvitedCustomersQueryVariables) {
    return (await logged(GraphqlExecutor.execute(InvitedCustomersQuery, params))).data?.getInvitedCustomers;
  }

  /** The customer with everything beneath it. */
  async getCustomer(id: string) {
    return (await logged(GraphqlExecutor.execute(getCustomer, { id }))).data?.getCustomer;
  }

  async getUsersAssignedToCustomer(id: string) {
    return (await logged(GraphqlExecutor.execute(getAssignedUsers, { id }))).data?.getCustomer;
  }

  async getInvitedCustomerCount() {
    return (await logged(GraphqlExecutor.execute(getInvitedCustomersCount))).data;
  }

  /** Whether the address is among the newest invitations. */
  async isInvited(address: string): Promise<boolean> {
    const newest = { page: 1, pageSize: 20, sortBy: 'date', orderBy: 'DESC' } as const;
    const invited = await this.getInvitedCustomers(newest);
    return invited?.items.some(({ email }) => email.toLowerCase() === address.toLowerCase()) ?? false;
  }

  async inviteCustomers(email: string) {
    return (await logged(GraphqlExecutor.execute(inviteCustomers, { email }))).data?.inviteCustomers;
  }

  async deleteCustomerRequest(id: string) {
    const { data } = await GraphqlExecutor.execute(deleteCustomer, { id });
    return present(data?.deleteCustomer, 'Failed to delete customer');
  }

  resendCustomerInvitation(id: string) {
    return GraphqlExecutor.execute(resendCustomerInvitation, { id });
  }

  async updateCustomerRequest(customer: UpdateCustomerInput) {
    const { data } = await GraphqlExecutor.execute(updateCustomer, { customer });
    return present(data?.updateCustomer, 'Failed to update customer');
  }

  /** Replaces the whole list of assigned users. */
  async assignUsersToCustomer(customerId: string, user_ids: string[]) {
    const { data } = await GraphqlExecutor.execute(assignUsersToCustomer, { customerId, user_ids });
    return present(data?.assignUsersToCustomer, 'Failed to assign users');
  }

  getUsersToAssignCustomer() {
    return GraphqlExecutor.execute(getUsersToAssignCustomer);
  }

  refreshCustomerDetails(customer_id: string) {
    return GraphqlExecutor.execute(refreshCustomerDetail, { customer_id });
  }
}
