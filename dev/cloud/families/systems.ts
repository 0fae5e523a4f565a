/*
 * Creates, renames and deletes systems together with what hangs on them. createSystem adds
 * customer, location, system, thermostats and equipment in that order, because each row needs the
 * ids of earlier ones. Deleting goes the other way: dependent rows first, then the system, then a
 * location that has no system left. Rows are changed before subscribers are told, and the helpers
 * for thermostats and equipment come from their own families.
 */
import { type Call, type State, Refusal, Role, family, own } from '../engine/family';
import { Table } from '../engine/table';
import { pushCount } from '../customerCount';
import { changeWithStatus, systemStatus } from '../statuses';
import type { Customer } from './customers';
import { addEquipment } from './equipment';
import type { Address, Location } from './locations';
import { addThermostat, checkThermostat } from './thermostats';

export interface System {
  id: string;
  organization_id: string;
  customer_id: string;
  location_id: string;
  name: string;
  type: string | null;
}

declare module '../engine/family' {
  interface State {
    systems: Table<System>;
  }
}

interface NewSystem {
  customer_id?: string | null;
  customer?: Pick<Customer, 'first_name' | 'last_name' | 'email' | 'phone_number'> | null;
  location_id?: string | null;
  location?: Address | null;
  name: string;
  /**
   * Follows the parameter of addThermostat, less the system, which doesn't exist until
   * createSystem has added it.
   */
  thermostats: Omit<Parameters<typeof addThermostat>[1], 'system'>[];
  equipments: Omit<Parameters<typeof addEquipment>[1], 'system'>[];
}

/**
 * Leaves the check of ownership and the messages to its caller. The rows that point to the system
 * go first, so none of them is left behind without it.
 */
export function removeSystem(state: State, id: string): void {
  state.thermostats.where('system_id', id).forEach((row) => state.thermostats.remove(row.id));
  state.equipment.where('system_id', id).forEach((row) => state.equipment.remove(row.id));
  state.faults.where('system_id', id).forEach((row) => state.faults.remove(row.id));
  state.reminders.where('system_id', id).forEach((row) => state.reminders.remove(row.id));
  state.systems.remove(id);
}

/**
 * Names are unique for each customer, compared exactly, so "Attic" and "attic" can stand side by
 * side. A rename passes the system's own id, which lets it keep its name; a creation passes none,
 * and any namesake leads to a refusal.
 */
function checkName(state: State, customerId: string, name: string, id?: string): void {
  const namesakes = state.systems.where('customer_id', customerId).filter((system) => system.name === name);
  if (namesakes.some((system) => system.id !== id)) throw new Refusal('actions_unique must be unique');
}

function addCustomer(call: Call, details: NewSystem['customer']): Customer {
  // createSystem comes here only without a known customer, and before its first addition, so this
  // refusal leaves nothing half made.
  if (!details) throw new Refusal('A system needs a customer');
  // The id, the organization and the empty list stand after the details and win over them. The
  // organization is the caller's, as there is no other row yet to take it from.
  const customer = call.state.customers.add({
    ...details,
    id: `customer-${crypto.randomUUID()}`,
    organization_id: call.user.organization_id,
    assigned_users: [],
  });
  call.push('onCustomerCreate', customer);
  pushCount(call, customer.organization_id);
  return customer;
}

function addLocation({ state, push }: Call, customer: Customer, address: Address): Location {
  const location = state.locations.add({
    ...address,
    id: `location-${crypto.randomUUID()}`,
    organization_id: customer.organization_id,
    customer_id: customer.id,
    home_sold: false,
  });
  push('onLocationCreate', location);
  return location;
}

export default family({
  access: Role.Technician,

  tables: () => ({ systems: new Table() }),

  queries: {
    getSystem: ({ id }: { id: string }, call) => own(call, call.state.systems, id, 'System'),
  },

  mutations: {
    createSystem: ({ system: wanted }: { system: NewSystem }, call) => {
      const { state, push } = call;
      const known = wanted.customer_id && own(call, state.customers, wanted.customer_id, 'Customer');
      // A new customer has no systems yet, so the name needs checking for a known one alone.
      if (known) checkName(state, known.id, wanted.name);
      // A location id wins over an address given beside it. The result is either a stored row or a
      // bare address; addLocation turns the latter into a row.
      const place = wanted.location_id
        ? own(call, state.locations, wanted.location_id, 'Location')
        : wanted.location;
      if (!place) throw new Refusal('A system needs a location');
      // Called for its refusals only; addThermostat looks the model up again when it adds the row.
      wanted.thermostats.forEach((each) => checkThermostat(call, each));

      // All is checked before anything is added: half a system would refuse the next try.
      const customer = known || addCustomer(call, wanted.customer);
      const { organization_id, id: customer_id } = customer;
      // A stored location is used as it is, without a message; a bare address is filed under the
      // customer and announced by onLocationCreate.
      const location = state.locations.get(wanted.location_id ?? '') ?? addLocation(call, customer, place);
      const system = state.systems.add({
        id: `system-${crypto.randomUUID()}`,
        organization_id,
        customer_id,
        location_id: location.id,
        name: wanted.name,
        type: null,
      });
      const thermostats = wanted.thermostats.map((each) => addThermostat(call, { ...each, system }));
      // Runs after the thermostats because all equipment is tied to the first of them. Without
      // thermostats it is passed undefined.
      wanted.equipments.forEach((each) =>
        addEquipment(call, { ...each, system, thermostat: thermostats[0] }),
      );
      // Sent last, when thermostats and equipment are in their tables, so that the fields worked
      // out from those tables are complete for whoever receives it.
      push('onSystemCreate', system);
      return system;
    },
    updateSystem: ({ system: { id, name } }: { system: { id: string; name: string } }, call) => {
      // The arguments are evaluated first, so own is called before the name is compared and before
      // anything changes.
      checkName(call.state, own(call, call.state.systems, id, 'System').customer_id, name, id);
      const changed = call.state.systems.update(id, { name });
      call.push('onSystemUpdate', changed);
      return changed;
    },
    deleteSystem: ({ id }: { id: string }, call) => {
      // Held from here on: after the removal the table can't give its location_id, nor the row for
      // the message and the answer.
      const system = own(call, call.state.systems, id, 'System');
      changeWithStatus(call, id, () => removeSystem(call.state, id));
      call.push('onSystemDelete', system);
      // Looked at after the removal, since the search for other systems would otherwise still find
      // this one.
      const location = call.state.locations.get(system.location_id);
      // A location stands for its systems, and goes with the last of them.
      if (location && !call.state.systems.where('location_id', location.id).length) {
        call.state.locations.remove(location.id);
        call.push('onLocationDelete', location);
      }
      return system;
    },
  },

  subscriptions: ['onSystemCreate', 'onSystemUpdate', 'onSystemDelete', 'onSystemStatusUpdate'],

  records: {
    System: {
      // These fields aren't stored but worked out at each read, so they follow changes of
      // thermostats and equipment without an update of the system.
      status: ({ id }: System, { state }) => systemStatus(state, id),
      showReports: ({ id }: System, { state }) => state.thermostats.where('system_id', id).length > 0,
      thermostats: ({ id }: System, { state }) => state.thermostats.where('system_id', id),
      equipments: ({ id }: System, { state }) => state.equipment.where('system_id', id),
    },
  },
});
