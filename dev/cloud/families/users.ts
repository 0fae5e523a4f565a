import { Refusal, Role, type State, family } from '../engine/family';
import { Table } from '../engine/table';
import { type User, stranger } from '../engine/user';
import { northwind } from '../fixtures/homes';
import { widgets } from './dashboard';

declare module '../engine/family' {
  interface State {
    users: Table<User>;
  }
}

const member = (name: string, role_id: Role, details: Partial<User> = {}): User => {
  const [first_name = '', last_name = ''] = name.split(' ');
  return {
    ...stranger,
    id: `user-${first_name.toLowerCase()}`,
    organization_id: northwind,
    email: `${first_name}.${last_name}@northwind.example`.toLowerCase(),
    first_name,
    last_name,
    phone_number: '7135550100',
    role_id,
    brand: 'Tovrel',
    allowed_platforms: ['mobile', 'web'],
    send_email_critical: true,
    dashboards: widgets.map(({ id }) => id),
    ...details,
  };
};

const signInAs = (id: string, email = `${id}@northwind.example`) => ({ id: `user-${id}`, email });

const everyone: User[] = [
  member('Olivia Owner', Role.Owner, signInAs('owner')),
  member('Adam Admin', Role.Admin, signInAs('admin')),
  member('Tara Technician', Role.Technician, signInAs('technician')),
  member('Ian Installer', Role.Installer, signInAs('installer')),
  member('Otto Owner', Role.Owner, { ...signInAs('orvik.owner'), brand: 'Orvik' }),
  member('Malik Jones', Role.Technician),
  member('Rita Moreno', Role.Technician),
  member('Sven Aalto', Role.Technician),
  member('Wendy Park', Role.Technician, { first_name: null, last_name: null }),
  member('Chris Dunn', Role.Installer),
  member('Lucia Ferri', Role.Installer),
  member('Sam South', Role.Owner, {
    ...signInAs('southwind', 'owner@southwind.example'),
    organization_id: 'organization-southwind',
  }),
];

type Preferences = Partial<Pick<User, 'temperature' | 'send_email_critical'>>;

const userCount = (state: State, organizationId: string) => {
  const count = (role: Role) =>
    state.users.where('organization_id', organizationId).filter(({ role_id }) => role_id === role).length;
  return { admin: count(Role.Admin), technician: count(Role.Technician), installer: count(Role.Installer) };
};

export default family({
  exceptions: { getUserPreference: 'everyone', getProfile: 'everyone', updateUserName: 'everyone' },

  tables: () => ({ users: new Table() }),

  seed: ({ users }) => everyone.forEach((user) => users.add(user)),

  queries: {
    getUserPreference: (_, { user }) => user,
    getProfile: (_, { user }) => (user.id ? user : null),
    getUserCount: (_, { state, user }) => userCount(state, user.organization_id),
  },

  mutations: {
    /** Takes the name over from the identity provider, which on this machine holds the same. */
    updateUserName: () => true,
    updateProfile: ({ user: changes }: { user: { phone_number: string } }, { state, user }) => {
      if (!/^\+1 \(\d{3}\) \d{3}-\d{4}$/.test(changes.phone_number))
        throw new Refusal('Invalid phone number');
      return state.users.update(user.id, changes);
    },
    updateUserPreference: ({ preferences }: { preferences: Preferences }, { state, user }) => {
      const { temperature } = preferences;
      if (temperature && !['celsius', 'fahrenheit'].includes(temperature)) {
        throw new Refusal('Invalid temperature unit');
      }
      state.users.update(user.id, preferences);
      return true;
    },
    deleteUser: ({ id }: { id: string }, { state, user }) => {
      if (id !== user.id) throw new Refusal('User does not exist');
      state.users.remove(id);
      return { id };
    },
  },

  subscriptions: ['onUserCountUpdate'],

  records: {
    UserPreference: {
      isvalid: ({ organization_id }: User) => organization_id !== '',
      role_id: ({ organization_id, role_id }: User) => (organization_id ? role_id : null),
      organization_id: ({ organization_id }: User) => organization_id || null,
      user_id: ({ id }: User) => id || null,
      brand: ({ brand }: User) => brand || null,
      user_preferences: (user: User) => user,
    },
    User: {
      role: ({ role_id }: User) => ({ id: role_id, name: Role[role_id] }),
    },
  },

  events: {
    memberJoined: ({ name, role }: { name: string; role: Role }, { state, push }) => {
      const joined = state.users.add(member(name, role));
      const { organization_id } = joined;
      push('onUserCountUpdate', { organization_id, user_count: userCount(state, organization_id) });
    },
  },
});
