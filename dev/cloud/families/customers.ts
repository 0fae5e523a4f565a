import { type Call, type Cloud, Refusal, Role, family, own, page } from '../engine/family';
import { Table } from '../engine/table';
import { invitations } from '../fixtures/customers';
import { addHome, northwind, northwindHomes } from '../fixtures/homes';
import { customerCount, pushCount } from '../customerCount';
import { customerStatus, statuses } from '../statuses';
import { removeSystem } from './systems';

export interface Customer {
  id: string;
  organization_id: string;
  first_name: string;
  last_name: string;
  email: string | null;
  phone_number: string | null;
  assigned_users: string[];
}

export interface Invitation {
  id: string;
  organization_id: string;
  email: string;
  type: 'Invited' | 'Declined';
  invitation_created_at: string;
  invitation_declined_at: string | null;
}

declare module '../engine/family' {
  interface State {
    customers: Table<Customer>;
    invitations: Table<Invitation>;
  }
}

interface ListArguments {
  query?: string | null;
  page?: number | null;
  pageSize?: number | null;
  orderBy?: ('ASC' | 'DESC')[] | null;
  sortBy?: ('name' | 'location' | 'status')[] | null;
  filter?: string[] | null;
}

const statusByFilter = new Map(
  Object.entries(statuses).map(([word, status]) => [word.charAt(0).toUpperCase() + word.slice(1), status]),
);

/** Whether a status passes a listing's filter; one without any status word lets every status pass. */
export function passes(filter: readonly string[] | null | undefined, status: object): boolean {
  const wanted = (filter ?? []).flatMap((word) => statusByFilter.get(word) ?? []);
  return wanted.length === 0 || wanted.some((each) => each === status);
}

export const seesOnlyAssigned = (filter?: readonly string[] | null) =>
  filter?.includes('MyAssignedCustomers');

function listCustomers(args: ListArguments, { state, user }: Call) {
  const words = (args.query ?? '').toLowerCase().split(/\s+/).filter(Boolean);
  const descending = args.orderBy?.[0] === 'DESC' ? -1 : 1;
  const sortBy = args.sortBy?.[0] ?? 'name';
  const found = state.customers
    .where('organization_id', user.organization_id)
    .filter(({ assigned_users }) => !seesOnlyAssigned(args.filter) || assigned_users.includes(user.id))
    .filter((customer) => {
      const text = `${customer.first_name} ${customer.last_name} ${customer.email}`.toLowerCase();
      return words.every((word) => text.includes(word));
    })
    .map((customer) => ({
      customer,
      name: `${customer.last_name} ${customer.first_name}`,
      status: customerStatus(state, customer.id),
      location: state.locations.where('customer_id', customer.id)[0]?.address_1 ?? '',
    }))
    .filter(({ status }) => passes(args.filter, status));
  found.sort((one, other) => {
    const byName = one.name.localeCompare(other.name);
    if (sortBy === 'status') return descending * (one.status.priority - other.status.priority) || byName;
    if (sortBy === 'location') return descending * one.location.localeCompare(other.location) || byName;
    return descending * byName;
  });
  return page(
    found.map(({ customer }) => customer),
    args,
  );
}

function checkInvitable(email: string, call: Call): void {
  const { organization_id } = call.user;
  const isKnown = (row: { organization_id: string; email: string | null }) =>
    row.organization_id === organization_id && row.email?.toLowerCase() === email.toLowerCase();
  if (call.state.customers.all().some(isKnown)) throw new Refusal(`${email} is already a customer`);
  if (call.state.invitations.all().some((row) => isKnown(row) && row.type === 'Invited')) {
    throw new Refusal(`${email} has already been invited`);
  }
}

export function invite(email: string, call: Call): void {
  checkInvitable(email, call);
  const invitation = call.state.invitations.add({
    id: `invitation-${crypto.randomUUID()}`,
    organization_id: call.user.organization_id,
    email,
    type: 'Invited',
    invitation_created_at: new Date().toISOString(),
    invitation_declined_at: null,
  });
  call.push('onInvitedCustomerCreate', invitation);
  pushCount(call, call.user.organization_id);
}

function removeCustomer(customer: Customer, { state, push }: Cloud): void {
  state.systems.where('customer_id', customer.id).forEach(({ id }) => removeSystem(state, id));
  state.locations.where('customer_id', customer.id).forEach((row) => state.locations.remove(row.id));
  state.customers.remove(customer.id);
  push('onCustomerDelete', customer);
}

export default family({
  access: Role.Technician,
  exceptions: { assignUsersToCustomer: Role.Admin },

  tables: () => ({ customers: new Table(), invitations: new Table() }),

  seed: (state) => {
    northwindHomes.forEach((home) => addHome(state, northwind, home));
    northwindHomes.slice(0, 3).forEach((home) => addHome(state, 'organization-southwind', home));
    invitations.forEach(([email, daysAgo, answer], index) => {
      const sent = state.startedAt - daysAgo * 86_400_000;
      state.invitations.add({
        id: `invitation-${index + 1}`,
        organization_id: northwind,
        email,
        type: answer ? 'Declined' : 'Invited',
        invitation_created_at: new Date(sent).toISOString(),
        invitation_declined_at: answer ? new Date(sent + 86_400_000).toISOString() : null,
      });
    });
  },

  queries: {
    getCustomers: listCustomers,
    getCustomer: ({ id }: { id: string }, call) => own(call, call.state.customers, id, 'Customer'),
    getInvitedCustomers: (args: ListArguments, { state, user }) => {
      const oldestFirst = state.invitations
        .where('organization_id', user.organization_id)
        .toSorted((one, other) => one.invitation_created_at.localeCompare(other.invitation_created_at));
      return page(args.orderBy?.[0] === 'ASC' ? oldestFirst : oldestFirst.reverse(), args);
    },
    getCustomerCount: (_, { state, user }) => customerCount(state, user.organization_id),
    getUsersToAssignCustomer: (_, { state, user }) =>
      state.users
        .where('organization_id', user.organization_id)
        .filter(({ role_id }) => role_id === Role.Technician),
  },

  mutations: {
    updateCustomer: ({ customer }: { customer: Partial<Customer> & { id: string } }, call) => {
      own(call, call.state.customers, customer.id, 'Customer');
      const changed = call.state.customers.update(customer.id, customer);
      call.push('onCustomerUpdate', changed);
      return changed;
    },
    /** Also takes back an invitation. */
    deleteCustomer: ({ id }: { id: string }, call) => {
      const invitation = call.state.invitations.get(id);
      if (invitation?.organization_id === call.user.organization_id) {
        call.state.invitations.remove(id);
        call.push('onInvitedCustomerDelete', invitation);
      } else {
        const customer = own(call, call.state.customers, id, 'Customer');
        if (call.user.role_id > Role.Admin) {
          throw new Refusal('Not Authorized to access deleteCustomer on type Mutation', 'Unauthorized');
        }
        removeCustomer(customer, call);
      }
      pushCount(call, call.user.organization_id);
      return { id, organization_id: call.user.organization_id };
    },
    inviteCustomers: ({ email }: { email: string }, call) => {
      const emails = new Set(email.split(',').map((each) => each.trim()));
      // One that is refused keeps the others from being invited too.
      emails.forEach((each) => checkInvitable(each, call));
      emails.forEach((each) => invite(each, call));
      return true;
    },
    resendCustomerInvitation: ({ id }: { id: string }, call) => {
      own(call, call.state.invitations, id, 'Invitation');
      return call.state.invitations.update(id, {
        type: 'Invited',
        invitation_created_at: new Date().toISOString(),
        invitation_declined_at: null,
      });
    },
    assignUsersToCustomer: ({ id, user_ids }: { id: string; user_ids: string[] }, call) => {
      const before = own(call, call.state.customers, id, 'Customer');
      user_ids.forEach((userId) => own(call, call.state.users, userId, 'User'));
      const { organization_id } = call.state.customers.update(id, { assigned_users: user_ids });
      call.push('onCustomerAssignmentUpdate', { id, organization_id });
      for (const userId of new Set([...before.assigned_users, ...user_ids])) {
        if (before.assigned_users.includes(userId) !== user_ids.includes(userId)) {
          call.push('onUserAssignmentUpdate', { id: userId, organization_id });
        }
      }
      return { id, organization_id, users: user_ids.map((userId) => ({ id: userId })) };
    },
    refresh: ({ customer_id }: { customer_id: string }, call) => {
      call.push('onCustomerUpdate', own(call, call.state.customers, customer_id, 'Customer'));
      return true;
    },
  },

  subscriptions: [
    'onCustomerCreate',
    'onCustomerDelete',
    'onCustomerStatusUpdate',
    'onCustomerUpdate',
    'onInvitedCustomerCreate',
    'onInvitedCustomerDelete',
    'onInvitedCustomerDecline',
    'onCustomerAssignmentUpdate',
    'onUserAssignmentUpdate',
    'onCustomerCountUpdate',
  ],

  records: {
    Customer: {
      status: ({ id }: Customer, { state }) => customerStatus(state, id),
      assigned_users: ({ assigned_users }: Customer, { state }) =>
        assigned_users.flatMap((id) => state.users.get(id) ?? []),
      locations: ({ id }: Customer, { state }) => state.locations.where('customer_id', id),
    },
  },

  events: {
    /** The homeowner joins, with a home that has no system yet. */
    invitationAccepted: ({ id }: { id: string }, cloud) => {
      const invitation = cloud.state.invitations.get(id);
      if (!invitation) throw new Error(`No invitation ${id}`);
      cloud.state.invitations.remove(id);
      const [first = '', last = ''] = (invitation.email.split('@')[0] ?? '').split('.');
      const capitalise = (name: string) => name.charAt(0).toUpperCase() + name.slice(1);
      const customer = cloud.state.customers.add({
        id: `customer-${crypto.randomUUID()}`,
        organization_id: invitation.organization_id,
        first_name: capitalise(first),
        last_name: capitalise(last),
        email: invitation.email,
        phone_number: null,
        assigned_users: [],
      });
      cloud.push('onInvitedCustomerDelete', invitation);
      cloud.push('onCustomerCreate', customer);
      pushCount(cloud, invitation.organization_id);
    },
    invitationDeclined: ({ id }: { id: string }, cloud) => {
      const declined = cloud.state.invitations.update(id, {
        type: 'Declined',
        invitation_declined_at: new Date().toISOString(),
      });
      cloud.push('onInvitedCustomerDecline', declined);
      pushCount(cloud, declined.organization_id);
    },
  },
});
