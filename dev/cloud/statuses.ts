import type { Cloud, State } from './engine/family';
import type { Equipment } from './families/equipment';
import type { System } from './families/systems';
import type { Thermostat } from './families/thermostats';

/** The higher the priority, the more a status matters: it is what a system, a location and a customer show. */
export const statuses = {
  online: { id: 1, name: 'online', priority: 1 },
  offline: { id: 2, name: 'offline', priority: 2 },
  noAccess: { id: 6, name: 'no access', priority: 3 },
  reminder: { id: 3, name: 'reminder', priority: 4 },
  minor: { id: 4, name: 'minor', priority: 5 },
  needsAttention: { id: 7, name: 'needsAttention', priority: 6 },
  critical: { id: 5, name: 'critical', priority: 7 },
};
export type StatusWord = keyof typeof statuses;
export type Status = (typeof statuses)[StatusWord];

const worst = (candidates: readonly Status[], otherwise: Status): Status =>
  candidates.reduce(
    (first, next) => (next.priority > first.priority ? next : first),
    candidates[0] ?? otherwise,
  );

const activeFaults = (state: State, systemId: string) =>
  state.faults.where('system_id', systemId).filter(({ resolved_at }) => !resolved_at);

const faultsOf = (state: State, { system_id, serial_number }: Thermostat | Equipment) =>
  activeFaults(state, system_id)
    .filter((fault) => fault.serial_number === serial_number)
    .map(({ status }) => status);

export function thermostatStatus(state: State, thermostat: Thermostat): Status {
  if (!thermostat.connected) return statuses.offline;
  if (thermostat.access_level === 'Noaccess') return statuses.noAccess;
  return worst(faultsOf(state, thermostat), statuses.online);
}

export function equipmentStatus(state: State, equipment: Equipment): Status {
  const thermostat = state.thermostats.get(equipment.thermostat_id ?? '');
  if (!thermostat?.connected) return statuses.offline;
  if (thermostat.access_level === 'Noaccess') return statuses.noAccess;
  return worst(faultsOf(state, equipment), statuses.online);
}

export function systemStatus(state: State, id: string): Status {
  const thermostats = state.thermostats.where('system_id', id);
  if (!thermostats.some(({ connected }) => connected)) return statuses.offline;
  if (!thermostats.some(({ connected, access_level }) => connected && access_level !== 'Noaccess')) {
    return statuses.noAccess;
  }
  const reminders = state.reminders.where('system_id', id).length ? [statuses.reminder] : [];
  return worst([...activeFaults(state, id).map(({ status }) => status), ...reminders], statuses.online);
}

export const locationStatus = (state: State, id: string): Status =>
  worst(
    state.systems.where('location_id', id).map((system) => systemStatus(state, system.id)),
    statuses.offline,
  );

/** A home that was sold no longer counts. */
export const customerStatus = (state: State, id: string): Status =>
  worst(
    state.locations
      .where('customer_id', id)
      .filter(({ home_sold }) => !home_sold)
      .map((location) => locationStatus(state, location.id)),
    statuses.offline,
  );

/** Makes a change to a system or what belongs to it, and tells everyone which statuses it changed. */
export function changeWithStatus(cloud: Cloud, systemId: string, change: () => void): void {
  const system = cloud.state.systems.get(systemId);
  if (!system) throw new Error(`No system ${systemId}`);
  const before = new Map(statusesAround(cloud.state, system).map(({ row, status }) => [row.id, status]));
  change();
  for (const { subscription, row, status } of statusesAround(cloud.state, system)) {
    const former = before.get(row.id);
    if (former && former !== status) cloud.push(subscription, row);
  }
}

function statusesAround(state: State, { id, location_id, customer_id }: System) {
  const around = <Row>(subscription: string, rows: (Row | undefined)[], statusOf: (row: Row) => Status) =>
    rows.flatMap((row) => (row ? [{ subscription, row, status: statusOf(row) }] : []));
  return [
    ...around('onThermostatStatusUpdate', state.thermostats.where('system_id', id), (row) =>
      thermostatStatus(state, row),
    ),
    ...around('onEquipmentStatusUpdate', state.equipment.where('system_id', id), (row) =>
      equipmentStatus(state, row),
    ),
    ...around('onSystemStatusUpdate', [state.systems.get(id)], (row) => systemStatus(state, row.id)),
    ...around('onLocationStatusUpdate', [state.locations.get(location_id)], (row) =>
      locationStatus(state, row.id),
    ),
    ...around('onCustomerStatusUpdate', [state.customers.get(customer_id)], (row) =>
      customerStatus(state, row.id),
    ),
  ];
}
