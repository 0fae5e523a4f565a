/*
 * Computes the next customer or system from the current one and a push, without touching the store
 * or altering its arguments. Changes of the customer and its locations are looked up by kind in
 * `customerMerges`, while those of systems have functions of their own that reach down through
 * locations. Both rest on the same small list helpers, which match entries by `id`. Lists and the
 * records around them may be rebuilt even when nothing matched, so callers have to compare
 * content, not identity, to see whether something changed.
 */
import type { CustomerUpdateTypes } from '@/constants/enumerations';
import type { SelectedCustomer } from '@/store/customers';
import type { CustomerRecord, EntityStatus, LocationRecord, SystemRecord } from '@/store/records';
import type { SelectedSystem } from '@/store/system';

/* How pushed records change the selected customer. A push that concerns nothing in it changes nothing. */

interface Identified {
  id: string;
}

/** A push lacks what the change that caused it did not select. */
export interface StatusPush extends Identified {
  status?: EntityStatus | null;
}

/** What is pushed with each kind of change. */
export interface CustomerPushes {
  update: CustomerRecord;
  status: StatusPush;
  delete: Identified;
  locationAdd: LocationRecord;
  locationUpdate: LocationRecord;
  locationStatusUpdate: StatusPush;
  locationDelete: Identified;
}

/**
 * Ties each kind to its own type of push, and a kind added to `CustomerUpdateTypes` does not
 * compile until it has a merge here.
 */
type CustomerMerges = {
  [Kind in CustomerUpdateTypes]: (customer: SelectedCustomer, push: CustomerPushes[Kind]) => SelectedCustomer;
};

export const customerMerges: CustomerMerges = {
  // The push replaces the whole customer, so it must be complete by now: a field it lacks is lost.
  update: (customer, push) => (customer.id === push.id ? push : customer),
  status: (customer, { id, status }) => (customer.id === id ? withStatus(customer, status) : customer),
  delete: (customer, push) => (customer.id === push.id ? push : customer),
  // Starts a list when the customer has none, whereas the other location merges leave a missing
  // list missing.
  locationAdd: (customer, location) => ({ ...customer, locations: put(customer.locations ?? [], location) }),
  locationUpdate: (customer, location) =>
    withLocations(customer, (locations) => change(locations, location.id, () => location)),
  locationStatusUpdate: (customer, { id, status }) =>
    withLocations(customer, (locations) => change(locations, id, (location) => withStatus(location, status))),
  locationDelete: (customer, { id }) => withLocations(customer, (locations) => without(locations, id)),
};

/** Adds a system to its location, or replaces the one that is there already. */
export const addSystem = (customer: SelectedCustomer, system: SystemRecord): SelectedCustomer =>
  withLocations(customer, (locations) =>
    change(locations, system.location_id, (location) => ({
      ...location,
      systems: put(location.systems ?? [], system),
    })),
  );

/**
 * Goes through every location, because a status push names the system but not where it is.
 */
export const changeSystem = (
  customer: SelectedCustomer,
  id: string,
  edit: (system: SystemRecord) => SystemRecord,
): SelectedCustomer =>
  withLocations(customer, (locations) =>
    locations.map((location) => withSystems(location, (systems) => change(systems, id, edit))),
  );

/** Removes a system, and its location when no other system is there. */
export const removeSystem = (customer: SelectedCustomer, { id }: Identified): SelectedCustomer =>
  withLocations(customer, (locations) =>
    locations
      .filter(({ systems }) => !(systems?.length === 1 && systems[0]?.id === id))
      .map((location) => withSystems(location, (systems) => without(systems, id))),
  );

/** A customer tells less of a system and its devices than the system itself: what only that told stays. */
export const refreshSystem = (system: SelectedSystem, listed: SystemRecord): SelectedSystem => ({
  ...system,
  ...listed,
  thermostats: refreshAll(system.thermostats, listed.thermostats),
  equipments: refreshAll(system.equipments, listed.equipments),
});

/**
 * The listed devices decide which ones exist and in what order, and the known ones only add
 * fields. Known `{ id: 't', system_id: 's3' }` and listed `{ id: 't', name: 'Hall' }` give one
 * device with all three fields. An empty list removes all devices, but a missing one keeps those
 * known.
 */
const refreshAll = <Item extends Identified>(known?: Item[] | null, listed?: Item[] | null) =>
  listed?.map((item) => ({ ...known?.find(({ id }) => id === item.id), ...item })) ?? known;

/**
 * Without a status the same object comes back, so a push that left it out changes nothing.
 */
export const withStatus = <Item extends { status?: EntityStatus }>(
  item: Item,
  status: StatusPush['status'],
): Item => (status ? { ...item, status } : item);

const withLocations = (
  customer: SelectedCustomer,
  edit: (locations: LocationRecord[]) => LocationRecord[],
): SelectedCustomer => (customer.locations ? { ...customer, locations: edit(customer.locations) } : customer);

const withSystems = (
  location: LocationRecord,
  edit: (systems: SystemRecord[]) => SystemRecord[],
): LocationRecord => (location.systems ? { ...location, systems: edit(location.systems) } : location);

/**
 * Keeps the order and the length of the list; an id that is not in it leaves all entries as they
 * were.
 */
export const change = <Item extends Identified>(
  list: Item[],
  id: string | undefined,
  edit: (item: Item) => Item,
): Item[] => list.map((item) => (item.id === id ? edit(item) : item));

/**
 * Makes a repeated push harmless: putting `l1` into `l1, l2` replaces it in first place, while
 * `l3` is added at the end.
 */
export const put = <Item extends Identified>(list: Item[], item: Item): Item[] =>
  list.some(({ id }) => id === item.id) ? change(list, item.id, () => item) : [...list, item];

export const without = <Item extends Identified>(list: Item[], id: string): Item[] =>
  list.filter((item) => item.id !== id);
