/*
 * These tests push records into `CustomerSubscriptions` and `SystemSubscriptions` by calling their
 * update methods directly and then look at what `AppStore` holds, so no stream is opened. Before
 * each test the store gets the same customer, with one of its systems selected, because the
 * subscriptions work on whatever the store shows as selected. Readings of the customer go to a
 * mocked service, and the tests that wait for one use fake timers to skip the pause before it.
 * Some tests compare content, others object identity or store notifications, since an unchanged
 * record must stay the same object.
 */
import { AppStore } from '@/store';
import type { CustomerRecord, LocationRecord, SystemRecord } from '@/store/records';
import { CustomerService } from '../services';
import { setCustomer, setSystem } from '../services/actions';
import { CustomerSubscriptions } from './customers';
import { SystemSubscriptions } from './systems';

const online = { id: 1, name: 'online', priority: 5 };
const critical = { id: 2, name: 'critical', priority: 1 };

/**
 * Device ids derive from the system's id, so `s3` has the thermostat `s3-t` and the equipment
 * `s3-e`. Each call builds new objects, which makes two calls with the same arguments equal but
 * not identical.
 */
const system = (id: string, location_id: string): SystemRecord => ({
  id,
  location_id,
  customer_id: 'c',
  name: `System ${id}`,
  status: online,
  thermostats: [
    {
      id: `${id}-t`,
      name: 'Hall',
      temperature: 21,
      certificate_id: 'A1',
      serial_number: '1',
      status: online,
      thermostat_model: { id: 'm', name: 'Plus' },
    },
  ],
  equipments: [
    {
      id: `${id}-e`,
      model_number: 'K36',
      serial_number: '2',
      name: 'Furnace',
      thermostat_id: `${id}-t`,
      type: 'Indoor',
      status: online,
    },
  ],
});

/**
 * Gives each of its systems this location's id, which is what `addSystem` looks for when it places
 * a new system.
 */
const location = (id: string, systemIds: string[]): LocationRecord => ({
  id,
  address_1: '1 Elm St',
  address_2: null,
  city: 'Houston',
  zip_code: '77002',
  latitude: null,
  longitude: null,
  home_sold: false,
  customer_id: 'c',
  state: null,
  country: null,
  status: online,
  systems: systemIds.map((systemId) => system(systemId, id)),
});

const customer = (locations: LocationRecord[] | null): CustomerRecord => ({
  id: 'c',
  first_name: 'Ada',
  last_name: 'Hart',
  email: 'ada@example.com',
  phone_number: null,
  status: online,
  assigned_users: null,
  locations,
});

/**
 * Answers undefined unless a test queues something else. `readAgain` gives up on undefined, so a
 * reading that a push sets off cannot alter the store in tests that are not about readings. The
 * spy sits on the prototype and therefore also covers the service instance that `readAgain` holds.
 */
const getCustomer = jest.spyOn(CustomerService.prototype, 'getCustomer').mockResolvedValue(undefined);
const customers = new CustomerSubscriptions();
const systems = new SystemSubscriptions();

const shownCustomer = () => AppStore.getState().customers.customer.data;
const shownSystem = () => AppStore.getState().system.data;
/** The locations with their systems, such as "l1: s1 s2". */
const outline = () =>
  shownCustomer()?.locations?.map(
    ({ id, systems: all }) => `${id}: ${all?.map((each) => each.id).join(' ')}`,
  );

// The selected system `s3` is also listed under `l2`, so one push has to reach both places.
beforeEach(() => {
  AppStore.dispatch(setCustomer(customer([location('l1', ['s1', 's2']), location('l2', ['s3'])])));
  AppStore.dispatch(setSystem(system('s3', 'l2')));
});

/**
 * Has another id than the selected customer, so pushes with it must not land there.
 */
const stranger = { ...customer(null), id: 'other' };

test.each<[string, () => void, string[]]>([
  [
    'a new location comes last',
    () => customers.updateCustomerDetails(location('l3', ['s9']), 'locationAdd'),
    ['l1: s1 s2', 'l2: s3', 'l3: s9'],
  ],
  [
    'a location pushed twice is there once',
    () => customers.updateCustomerDetails(location('l1', ['s9']), 'locationAdd'),
    ['l1: s9', 'l2: s3'],
  ],
  [
    'a changed location keeps its place',
    () => customers.updateCustomerDetails(location('l1', ['s2']), 'locationUpdate'),
    ['l1: s2', 'l2: s3'],
  ],
  [
    'a deleted location goes',
    () => customers.updateCustomerDetails({ id: 'l1' }, 'locationDelete'),
    ['l2: s3'],
  ],
  [
    'a new system joins its location',
    () => systems.updateSystemDetails(system('s9', 'l2'), 'create'),
    ['l1: s1 s2', 'l2: s3 s9'],
  ],
  [
    'a system pushed twice is there once',
    () => systems.updateSystemDetails(system('s1', 'l1'), 'create'),
    ['l1: s1 s2', 'l2: s3'],
  ],
  [
    'a deletion that two screens merge takes one system only',
    () => {
      // The first call leaves `l1` with `s2` alone. The second must compare that system's id and
      // not just count one system, or `l1` would be dropped as well.
      systems.updateSystemDetails({ id: 's1' }, 'delete');
      systems.updateSystemDetails({ id: 's1' }, 'delete');
    },
    ['l1: s2', 'l2: s3'],
  ],
  [
    'the last system takes its location along',
    () => systems.updateSystemDetails({ id: 's3' }, 'delete'),
    ['l1: s1 s2'],
  ],
])('%s', (_case, push, expected) => {
  push();
  expect(outline()).toEqual(expected);
});

// Each push here either concerns nothing that is shown or tells nothing new, so the merged
// customer and system equal the old ones and nothing may be dispatched.
test.each<[string, () => void]>([
  ["another customer's update", () => customers.updateCustomerDetails(stranger, 'update')],
  [
    "another customer's status",
    () => customers.updateCustomerDetails({ id: 'other', status: critical }, 'status'),
  ],
  ["another customer's deletion", () => customers.updateCustomerDetails({ id: 'other' }, 'delete')],
  ['a location that is gone', () => customers.updateCustomerDetails(location('gone', []), 'locationUpdate')],
  ['a system that is gone', () => systems.updateSystemDetails(system('gone', 'l1'), 'update')],
  [
    'a status that is known',
    () => systems.updateSystemDetails({ id: 's3', status: { ...online } }, 'status'),
  ],
  [
    'a status that was left out',
    () => {
      // A null status means that the change did not select it, not that the status was cleared.
      customers.updateCustomerDetails({ id: 'c', status: null }, 'status');
      systems.updateSystemDetails({ id: 's3', status: null }, 'status');
    },
  ],
  [
    'an update without changes',
    () => customers.updateCustomerDetails(structuredClone(shownCustomer() as CustomerRecord), 'update'),
  ],
])('a push about %s draws nothing again', (_case, push) => {
  // A store listener hears of a dispatch even when the data in it is equal, so this is stricter
  // than comparing the state before and after.
  const drawn = jest.fn();
  const stop = AppStore.subscribe(drawn);
  push();
  stop();
  expect(drawn).not.toHaveBeenCalled();
});

test('the selected system follows its pushes and is left when it or its location goes', () => {
  // `s3` is the first system of the second location, hence the indexes 1 and 0 below.
  systems.updateSystemDetails({ id: 's3', status: critical }, 'status');
  expect(shownSystem()).toEqual({ ...system('s3', 'l2'), status: critical });
  expect(shownCustomer()?.locations?.[1]?.systems?.[0]?.status).toEqual(critical);

  // Only the system itself tells these.
  const own = {
    showReports: true,
    thermostats: system('s3', 'l2').thermostats?.map((each) => ({ ...each, system_id: 's3' })),
  };
  // Puts `showReports` and each thermostat's `system_id` into the selected system only. The
  // customer's listing lacks them, as does the push that follows, so they survive only if the
  // merge goes device by device.
  AppStore.dispatch(setSystem({ ...system('s3', 'l2'), ...own }));
  systems.updateSystemDetails({ ...system('s3', 'l2'), name: 'Attic' }, 'update');
  expect(shownSystem()).toEqual({ ...system('s3', 'l2'), name: 'Attic', ...own });

  // `s3` belongs to `l2`, so the selection must be emptied although the push names only the
  // location.
  customers.updateCustomerDetails({ id: 'l2' }, 'locationDelete');
  expect(shownSystem()).toEqual({});
});

/** The record as it is pushed by a change that selected only the given fields. */
const sparse = <Item extends object>(record: Item, ...selected: (keyof Item)[]): Item =>
  Object.assign(
    Object.fromEntries(Object.keys(record).map((field) => [field, null])),
    Object.fromEntries(selected.map((field) => [field, record[field]])),
  ) as Item;

// Fields that were not selected arrive as null. Each push here must change just the fields it
// names and fill the others from what the store knows.
test('a push keeps what the change behind it did not select', () => {
  // Taken before the first push, as the reference for the comparison at the end.
  const before = structuredClone(shownCustomer());
  systems.updateSystemDetails(
    sparse({ ...system('s3', 'l2'), name: 'Attic' }, 'id', 'name', 'customer_id'),
    'update',
  );
  expect(shownSystem()).toEqual({ ...system('s3', 'l2'), name: 'Attic' });
  expect(shownCustomer()?.locations?.[1]?.systems).toEqual([shownSystem()]);

  // The city is the one already known and `systems` is null, so this push must neither alter the
  // location nor empty its list of systems.
  customers.updateCustomerDetails(sparse(location('l2', []), 'id', 'city'), 'locationUpdate');
  customers.updateCustomerDetails(
    sparse({ ...customer([]), first_name: 'Grace' }, 'id', 'first_name'),
    'update',
  );
  // Takes the earlier renaming back, which leaves the customer's first name as the only difference
  // from `before`.
  systems.updateSystemDetails({ ...system('s3', 'l2'), name: 'System s3' }, 'update');
  expect(shownCustomer()).toEqual({ ...before, first_name: 'Grace' });
});

// A list with a null entry cannot be trusted as a whole, so the known locations stay while the
// other fields of the same push are still taken.
test('a pushed list with gaps leaves the known one', () => {
  AppStore.dispatch(setCustomer(customer([location('l1', ['s1'])])));
  const gaps = [null] as unknown as LocationRecord[];
  customers.updateCustomerDetails({ ...customer(gaps), first_name: 'Zoe' }, 'update');
  expect(shownCustomer()?.first_name).toBe('Zoe');
  expect(outline()).toEqual(['l1: s1']);
});

// Covers pushes that cannot be completed from the store. They must not show a half-filled record,
// and the reading that follows decides what is there.
test('a new record of which too little is pushed is read instead, once for several', async () => {
  jest.useFakeTimers();
  const answer = { ...customer([location('l1', ['s1', 's9'])]), phone_number: '5551234' };
  // Clearing removes the calls counted so far but keeps the default answer, so the count below
  // belongs to this test alone.
  getCustomer.mockClear().mockResolvedValueOnce(answer as never);
  // Both pushes ask for a reading within the same pause. The later request raises the counter in
  // `readAgain`, so the earlier one ends before it calls the service.
  systems.updateSystemDetails(sparse(system('s9', 'l1'), 'id', 'location_id'), 'create');
  customers.updateCustomerDetails(sparse(location('l9', []), 'id'), 'locationAdd');
  expect(outline()).toEqual(['l1: s1 s2', 'l2: s3']);
  await jest.runAllTimersAsync();
  expect(getCustomer).toHaveBeenCalledTimes(1);
  expect(shownCustomer()).toEqual(answer);
  // The answer lists `s1` and `s9` but not the selected `s3`, so the selection is emptied.
  expect(shownSystem()).toEqual({});

  // A field that was really emptied.
  getCustomer.mockResolvedValueOnce(customer([]) as never);
  // A null phone number may mean emptied or not selected. The known number therefore stays until
  // the reading confirms the null.
  customers.updateCustomerDetails(customer([]), 'update');
  expect(shownCustomer()?.phone_number).toBe('5551234');
  await jest.runAllTimersAsync();
  expect(shownCustomer()?.phone_number).toBeNull();
  jest.useRealTimers();
});

test('an answer that a push has overtaken is read again', async () => {
  jest.useFakeTimers();
  // The status push arrives while this answer is under way and replaces the customer object in the
  // store. `readAgain` notices the other object, drops this answer, whose status is still the old
  // one, and starts over.
  getCustomer.mockClear().mockImplementationOnce(async () => {
    customers.updateCustomerDetails({ id: 'c', status: critical }, 'status');
    return customer([]) as never;
  });
  // Queued behind the first answer, so the second reading gets the critical status.
  getCustomer.mockResolvedValueOnce({ ...customer([]), status: critical } as never);
  customers.updateCustomerDetails(sparse(customer([]), 'id'), 'update');
  await jest.runAllTimersAsync();
  expect(getCustomer).toHaveBeenCalledTimes(2);
  expect(shownCustomer()?.status).toEqual(critical);
  jest.useRealTimers();
});

// The pushed record takes the customer's place as it is, so every field but `id` disappears.
test('a deleted customer leaves only its identifiers', () => {
  customers.updateCustomerDetails({ id: 'c' }, 'delete');
  expect(shownCustomer()).toEqual({ id: 'c' });
});

test('the team that was asked for does not reach a customer opened meanwhile', async () => {
  const team = [{ id: 'u', email: 'u@example.com', first_name: null, last_name: null, phone_number: null }];
  jest
    .spyOn(CustomerService.prototype, 'getUsersAssignedToCustomer')
    .mockResolvedValue({ id: 'c', assigned_users: team });
  // Not awaited yet, so that the other customer is opened before the answer is handled.
  const late = customers.updateUserAssignmentListOnCustomer('c');
  AppStore.dispatch(setCustomer(stranger));
  await late;
  // Checks identity, since even an equal copy would mean that the late answer had been written.
  expect(shownCustomer()).toBe(stranger);

  // The counterpart: with the same customer still open the team does arrive, so the check above
  // cannot pass merely because teams are never stored.
  AppStore.dispatch(setCustomer(customer(null)));
  await customers.updateUserAssignmentListOnCustomer('c');
  expect(shownCustomer()?.assigned_users).toEqual(team);
});

test('a slow answer about the team does not take back a newer one', async () => {
  const member = (id: string) => ({ id, email: id, first_name: null, last_name: null, phone_number: null });
  // The promise runs its executor at once, so this already holds the resolver when the test calls
  // it.
  let answerLate = () => {};
  const late = new Promise<{ id: string; assigned_users: [] }>((resolve) => {
    answerLate = () => resolve({ id: 'c', assigned_users: [] });
  });
  // Queued answers are used in the order of the calls: the first request gets the one that stays
  // pending, the second gets the team at once.
  jest
    .spyOn(CustomerService.prototype, 'getUsersAssignedToCustomer')
    .mockReturnValueOnce(late)
    .mockResolvedValueOnce({ id: 'c', assigned_users: [member('u')] });
  const first = customers.updateUserAssignmentListOnCustomer('c');
  await customers.updateUserAssignmentListOnCustomer('c');
  // The older request now answers last, with an empty team, which must not replace the member
  // already shown.
  answerLate();
  await first;
  expect(shownCustomer()?.assigned_users).toEqual([member('u')]);
});

// Guards the cost of a merge as well as its result: 200 locations with 5 systems each give the
// 1,000 systems.
test('a push into a customer of 200 locations and 1,000 systems is quick and keeps the other records', () => {
  const locations = Array.from({ length: 200 }, (_, index) =>
    location(
      `l${index}`,
      Array.from({ length: 5 }, (_each, place) => `s${index}-${place}`),
    ),
  );
  AppStore.dispatch(setCustomer(customer(locations)));
  const changed = { ...system('s7-1', 'l7'), name: 'Attic' };
  // The clone shares no object with `locations`, so the merge has to recognise equal records by
  // content, and the edits below leave the originals alone.
  const wholeCustomer = structuredClone(customer(locations));
  wholeCustomer.locations?.[7]?.systems?.splice(1, 1, changed);
  wholeCustomer.first_name = 'Grace';
  // Takes the shortest of nine runs, because a pause of the machine can only lengthen a run. The
  // customer is put back before each run, outside the measured time, so that every push has a real
  // change to merge.
  const quickest = (push: () => void) => {
    const times = Array.from({ length: 9 }, () => {
      AppStore.dispatch(setCustomer(customer(locations)));
      const start = performance.now();
      push();
      return performance.now() - start;
    });
    return Math.min(...times);
  };
  // A few milliseconds; merging each record with all others takes seconds.
  expect(quickest(() => systems.updateSystemDetails(changed, 'update'))).toBeLessThan(100);
  expect(quickest(() => customers.updateCustomerDetails(wholeCustomer, 'update'))).toBeLessThan(100);

  const shown = shownCustomer()?.locations;
  // Compares by identity: after the whole customer was pushed, 199 locations must still be the
  // very objects put in at the start.
  expect(shown?.filter((each, index) => each !== locations[index]).map(({ id }) => id)).toEqual(['l7']);
});
