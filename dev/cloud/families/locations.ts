import { Refusal, Role, family, own } from '../engine/family';
import { Table } from '../engine/table';
import { canada, countries, states, unitedStates } from '../fixtures/regions';
import { locationStatus } from '../statuses';
import { passes, seesOnlyAssigned } from './customers';
import { removeSystem } from './systems';

export interface Address {
  address_1: string;
  address_2?: string | null;
  city: string;
  zip_code: string;
  latitude?: number | null;
  longitude?: number | null;
  state_id: string;
  country_id: string;
}

export interface Location extends Address {
  id: string;
  organization_id: string;
  customer_id: string;
  home_sold: boolean;
}

declare module '../engine/family' {
  interface State {
    locations: Table<Location>;
  }
}

const postalCodes: Record<string, RegExp> = {
  [unitedStates.id]: /^\d{5}(-\d{4})?$/,
  [canada.id]: /^[A-Z]\d[A-Z] ?\d[A-Z]\d$/i,
};

/** An address that a letter would reach: a house number, and a state and postal code of the country. */
export const isAddress = ({ address_1, city, zip_code, state_id, country_id }: Address) =>
  /\d/.test(address_1) &&
  city.trim() !== '' &&
  states.some((state) => state.id === state_id && state.country_id === country_id) &&
  postalCodes[country_id]?.test(zip_code.trim()) === true;

export default family({
  access: Role.Technician,
  exceptions: { getCountries: 'everyone', getStates: 'everyone', validateLocation: Role.Installer },

  tables: () => ({ locations: new Table() }),

  queries: {
    getCountries: () => countries,
    getStates: ({ id }: { id: string }) => states.filter(({ country_id }) => country_id === id),
    getLocations: ({ filter }: { filter?: string[] | null }, { state, user }) =>
      state.locations
        .where('organization_id', user.organization_id)
        .filter(({ id }) => passes(filter, locationStatus(state, id)))
        .filter(
          ({ customer_id }) =>
            !seesOnlyAssigned(filter) ||
            state.customers.get(customer_id)?.assigned_users.includes(user.id) === true,
        ),
    validateLocation: ({ location }: { location: Address }) => isAddress(location),
  },

  mutations: {
    updateLocation: ({ location }: { location: Partial<Address> & { id: string } }, call) => {
      const after = { ...own(call, call.state.locations, location.id, 'Location'), ...location };
      if (!isAddress(after)) throw new Refusal('Invalid address');
      const changed = call.state.locations.update(location.id, location);
      call.push('onLocationUpdate', changed);
      return changed;
    },
    deleteLocation: ({ id }: { id: string }, call) => {
      const location = own(call, call.state.locations, id, 'Location');
      call.state.systems.where('location_id', id).forEach((system) => removeSystem(call.state, system.id));
      call.state.locations.remove(id);
      call.push('onLocationDelete', location);
      return location;
    },
  },

  subscriptions: ['onLocationCreate', 'onLocationUpdate', 'onLocationStatusUpdate', 'onLocationDelete'],

  records: {
    Location: {
      status: ({ id }: Location, { state }) => locationStatus(state, id),
      state: ({ state_id }: Location) => states.find(({ id }) => id === state_id),
      country: ({ country_id }: Location) => countries.find(({ id }) => id === country_id),
      systems: ({ id }: Location, { state }) => state.systems.where('location_id', id),
    },
  },
});
