import { family } from '../engine/family';
import { Table } from '../engine/table';
import { northwind } from '../fixtures/homes';
import { countries, states } from '../fixtures/regions';
import type { Address } from './locations';

export interface Organization extends Omit<Address, 'latitude' | 'longitude'> {
  id: string;
  name: string;
  email: string;
  phone_number: string;
  website: string;
  contact_name: string;
}

declare module '../engine/family' {
  interface State {
    organizations: Table<Organization>;
  }
}

const organization = (id: string, name: string, contact_name: string, address_1: string): Organization => {
  const domain = `${name.split(' ')[0]?.toLowerCase()}.example`;
  return {
    id,
    name,
    email: `service@${domain}`,
    phone_number: '7135550100',
    website: `www.${domain}`,
    contact_name,
    address_1,
    address_2: 'Suite 200',
    city: 'Houston',
    state_id: 'state-us-tx',
    country_id: '0a7b4241-15dc-4c67-9003-bba6c151381f',
    zip_code: '77007',
  };
};

export default family({
  tables: () => ({
    organizations: new Table([
      organization(northwind, 'Northwind Comfort', 'Olivia Owner', '4800 Washington Ave'),
      organization('organization-southwind', 'Southwind Heating', 'Sam South', '12 Canal St'),
    ]),
  }),

  queries: {
    getOrganization: (_, { state, user }) => state.organizations.get(user.organization_id),
    getOrganizationCommunicationInfo: (_, { state, user }) => {
      const found = state.organizations.get(user.organization_id);
      return (
        found && {
          id: `communication-${found.id}`,
          business_name: found.name,
          contact_name: found.contact_name,
          reply_phone_number: found.phone_number,
          reply_email_address: found.email,
        }
      );
    },
  },

  records: {
    Organization: {
      state: ({ state_id }: Organization) => states.find(({ id }) => id === state_id),
      country: ({ country_id }: Organization) => countries.find(({ id }) => id === country_id),
    },
  },
});
