import {
  CREATE_SYSTEM_PROFILE,
  DELETE_ACCOUNT,
  DELETE_SYSTEM_PROFILE,
  GET_CLIMATE_ZONE_MAPPING,
  GET_EQUIPMENT_MODELS,
  GET_FAQ_DATA,
  GET_REPORTS,
  GET_REPORT_SIGNED_URL,
  GET_SYSTEM_PROFILES,
  InvitedCustomersQuery,
  UPDATE_NOTIFICATION_PREF,
  UPDATE_PROFILE,
  UPDATE_SYSTEM_PROFILE,
  assignUsersToCustomer,
  createSystem,
  deleteCustomer,
  deleteSystem,
  generateReport,
  getActiveSystemFaults,
  getApplicationUpdateVisible,
  getAssignedUsers,
  getCustomer,
  getCustomers,
  getDashboardCriticalFaults,
  getInvitedCustomersCount,
  getLocations,
  getSystem,
  getThermostatDetails,
  getUserDashboardPreference,
  getUserPreference,
  grantPermission,
  inviteCustomers,
  onCustomerStatusUpdate,
  onLocationStatusUpdate,
  onSystemStatusUpdate,
  sendAccessCode,
  setApplicationUpdateVisible,
  ThermostatDatamapSubscription,
  ThermostatStatusUpdateWithThermostatId,
  updateDashboardPreference,
  updateThermostatSettings,
  validateLocation,
} from '../../src/api/documents';
import { type RunningCloud, startCloud } from '.';
import { clientOf } from './testClient';

let cloud: RunningCloud;
const { ask, connect } = clientOf(() => cloud);

beforeAll(async () => {
  cloud = await startCloud();
});
beforeEach(() => cloud.reset());
afterAll(() => cloud.close());

const customer = (name: string) => {
  const found = cloud.state.customers.all().find(({ last_name }) => last_name === name);
  if (!found) throw new Error(`No customer called ${name}`);
  return found;
};
const systemOf = (name: string) => cloud.state.systems.where('customer_id', customer(name).id)[0]?.id ?? '';
const thermostatOf = (name: string) =>
  cloud.state.thermostats.where('system_id', systemOf(name))[0]?.id ?? '';

const organization = { OrganizationId: 'organization-northwind' };

test('users change and delete only their own account, with values that make sense', async () => {
  const failureOf = async (answer: Promise<{ errors?: { message: string }[] }>) =>
    (await answer).errors?.[0]?.message;
  const call = (phone_number: string) => ask(UPDATE_PROFILE, { user: { phone_number } });
  expect(await failureOf(call('555'))).toBe('Invalid phone number');
  expect((await call('+1 (713) 555-0123')).data.updateProfile?.phone_number).toBe('+1 (713) 555-0123');
  const kelvin = ask(UPDATE_NOTIFICATION_PREF, { preferences: { temperature: 'kelvin' } });
  expect(await failureOf(kelvin)).toBe('Invalid temperature unit');
  expect(await failureOf(ask(DELETE_ACCOUNT, { id: 'user-admin' }))).toBe('User does not exist');
  await ask(DELETE_ACCOUNT, { id: 'user-owner' });
  expect((await ask(getUserPreference, {})).data.getUserPreference?.isvalid).toBe(false);
});

test('each brand has its own questions, without the drafts', async () => {
  const questions = async (brand: 'Tovrel' | 'Orvik') =>
    (await ask(GET_FAQ_DATA, { brand, filter: 'published' })).data.getFaqs?.map(({ question }) => question);
  const [tovrel, orvik] = [await questions('Tovrel'), await questions('Orvik')];
  expect(tovrel?.filter((question) => !orvik?.includes(question))).toEqual([
    'Which thermostats take a Tovrel Axo system profile?',
  ]);
  expect(tovrel).not.toContain('What will the spring release bring?');
});

describe('customers', () => {
  test.each<[string, Parameters<typeof ask<unknown, Record<string, unknown>>>[1], string[], number]>([
    ['by name', {}, ['Abernathy', 'Albright', 'Alvarez'], 41],
    ['by name, backwards', { orderBy: 'DESC' }, ['Yusuf', 'Whitfield', 'Villanueva'], 41],
    ['the worst first', { sortBy: 'status', orderBy: 'DESC' }, ['Boateng', 'Hart', 'Schmidt'], 41],
    ['found by parts of the name', { query: 'sch han' }, ['Schmidt'], 1],
    ['with some statuses', { filter: ['Offline', 'NoAccess'] }, ['Alvarez', 'Fournier', 'Hughes'], 6],
    ['assigned to the caller', { filter: ['MyAssignedCustomers', 'Critical'] }, ['Schmidt'], 1],
    ['on a later page', { page: 14 }, ['Whitfield', 'Yusuf'], 41],
  ])('%s', async (_, variables, names, count) => {
    const { data } = await ask(getCustomers, { page: 1, pageSize: 3, ...variables }, 'technician');
    const { items = [], ...paging } = data.getCustomers ?? {};
    expect(items.map(({ last_name }) => last_name)).toEqual(names);
    expect(paging).toMatchObject({ count, totalPages: Math.ceil(count / 3) });
  });

  test('an invitation is counted, refused twice, and becomes a customer', async () => {
    const invite = (email = 'mona.keller@example.com') => ask(inviteCustomers, { email });
    const counts = async () => (await ask(getInvitedCustomersCount, {})).data.getCustomerCount;
    expect(await counts()).toEqual({ active: 41, invited: 6 });
    expect((await invite()).data).toEqual({ inviteCustomers: true });
    const again = await invite('nora.quist@example.com, mona.keller@example.com');
    expect(again.errors?.[0]?.message).toBe('mona.keller@example.com has already been invited');
    expect(await counts()).toEqual({ active: 41, invited: 7 });

    const { data } = await ask(InvitedCustomersQuery, {
      page: 1,
      pageSize: 1,
      sortBy: 'date',
      orderBy: 'DESC',
    });
    const invitation = data.getInvitedCustomers?.items[0];
    expect(invitation).toMatchObject({ email: 'mona.keller@example.com', type: 'Invited' });
    cloud.happen('invitationAccepted', { id: invitation?.id });
    expect(await counts()).toEqual({ active: 42, invited: 6 });
  });

  test('the assigned team is replaced whole', async () => {
    const { id } = customer('Hart');
    await ask(assignUsersToCustomer, { customerId: id, user_ids: ['user-malik', 'user-rita'] });
    await ask(assignUsersToCustomer, { customerId: id, user_ids: ['user-rita'] });
    const { data } = await ask(getAssignedUsers, { id });
    expect(data.getCustomer?.assigned_users?.map(({ first_name }) => first_name)).toEqual(['Rita']);
  });
});

describe('rights', () => {
  const remove = { id: 'customer-1' };
  const assign = { customerId: 'customer-1', user_ids: [] };
  test.each([
    ['an owner deletes a customer', () => ask(deleteCustomer, remove, 'owner'), undefined],
    ['a technician does not', () => ask(deleteCustomer, remove, 'technician'), 'Not Authorized'],
    ['nor assign a team', () => ask(assignUsersToCustomer, assign, 'technician'), 'Not Authorized'],
    [
      'but takes back an invitation',
      () => ask(deleteCustomer, { id: 'invitation-1' }, 'technician'),
      undefined,
    ],
    ['an installer sees no customers', () => ask(getCustomers, {}, 'installer'), 'Not Authorized'],
    ['nor does who belongs nowhere', () => ask(getCustomers, {}, 'lost'), 'Not Authorized'],
    [
      'a neighbour cannot read a customer',
      () => ask(getCustomer, remove, 'neighbour'),
      'Customer does not exist',
    ],
    ['nor delete one', () => ask(deleteCustomer, remove, 'neighbour'), 'Customer does not exist'],
  ])('%s', async (_, attempt, refusal) => {
    const { errors } = await attempt();
    if (refusal) expect(errors?.[0]?.message).toContain(refusal);
    else expect(errors).toBeUndefined();
  });

  test('a stranger has a preference, but no valid one', async () => {
    const { data } = await ask(getUserPreference, {}, 'lost');
    expect(data.getUserPreference).toMatchObject({ isvalid: false, organization_id: null });
  });
});

describe('systems', () => {
  const location = {
    address_1: '12 Harbor View',
    city: 'Galveston',
    zip_code: '77550',
    country_id: '0a7b4241-15dc-4c67-9003-bba6c151381f',
    state_id: 'state-us-tx',
  };

  test('a new system brings its location, and the last one takes it away', async () => {
    const { id: customer_id } = customer('Bell');
    const locations = async () =>
      (await ask(getCustomer, { id: customer_id })).data.getCustomer?.locations ?? [];
    const equipments = [{ model_number: 'KVHA36', type: 'Outdoor', name: 'Heat Pump', serial_number: 'E1' }];
    const thermostats = [
      { certificate_id: 'ABCDEF012345', serial_number: 'T1', thermostat_model_id: 'thermostat-model-plus' },
    ];
    const system = { customer_id, location, name: 'Boat house', thermostats, equipments };
    const taken = cloud.state.thermostats.all().slice(0, 1);
    const certificate_id = taken[0]?.certificate_id ?? '';
    const refused = await ask(createSystem, {
      system: { ...system, thermostats: thermostats.map((each) => ({ ...each, certificate_id })) },
    });
    expect(refused.errors?.[0]?.message).toBe('Thermostat already belongs to a system');
    const created = (await ask(createSystem, { system })).data.createSystem;
    expect(created).toMatchObject({ name: 'Boat house', status: { name: 'online' }, showReports: true });
    expect((await locations()).map(({ address_1 }) => address_1)).toEqual([
      '3318 Yupon St',
      '12 Harbor View',
    ]);

    const again = await ask(createSystem, { system: { ...system, thermostats: [] } });
    expect(again.errors?.[0]?.message).toBe('actions_unique must be unique');
    await ask(deleteSystem, { id: created?.id ?? '' });
    expect(await locations()).toHaveLength(1);
  });

  test('a new system can bring its customer as well', async () => {
    const nora = {
      first_name: 'Nora',
      last_name: 'Quist',
      email: 'nora.quist@example.com',
      phone_number: '+1 (713) 555-0002',
    };
    const system = { customer: nora, location, name: 'Attic', thermostats: [], equipments: [] };
    const created = (await ask(createSystem, { system })).data.createSystem;
    const { data } = await ask(getCustomer, { id: created?.customer_id ?? '' });
    expect(data.getCustomer).toMatchObject({ ...nora, locations: [{ id: created?.location_id }] });
  });

  test.each([
    ['an address', {}, true],
    ['no house number', { address_1: 'Harbor View' }, false],
    ['a postal code of another country', { zip_code: 'M4K 1N2' }, false],
    ['a state of another country', { state_id: 'state-ca-on' }, false],
  ])('validates %s', async (_, difference, valid) => {
    const { data } = await ask(validateLocation, { location: { ...location, ...difference } });
    expect(data).toEqual({ validateLocation: valid });
  });
});

test('a fault shows on the system, its location and its customer, and on the dashboard', async () => {
  const live = connect();
  await live.next();
  for (const [id, document] of [
    ['system', onSystemStatusUpdate],
    ['location', onLocationStatusUpdate],
    ['customer', onCustomerStatusUpdate],
  ] as const) {
    live.start(id, document, organization);
    await live.next();
  }
  const id = systemOf('Bell');
  const critical = async () =>
    (await ask(getDashboardCriticalFaults, { pageSize: 1 })).data.getDashboardCriticalFaults;
  const before = (await critical())?.count ?? 0;

  cloud.happen('faultRaised', { systemId: id, code: '12' });
  const pushes = [await live.next(), await live.next(), await live.next()];
  expect(
    pushes.map((push) =>
      JSON.stringify(push)
        .match(/"id":"(\w+)","payload.*"name":"(\w+)"/)
        ?.slice(1),
    ),
  ).toEqual([
    ['system', 'critical'],
    ['location', 'critical'],
    ['customer', 'critical'],
  ]);
  const { data } = await ask(getActiveSystemFaults, { systemId: id, page: 1, pageSize: 3 });
  expect(data.getActiveSystemFaults).toMatchObject({ count: 1, items: [{ code: '12', name: 'Furnace' }] });
  expect(await critical()).toMatchObject({ count: before + 1, items: [{ system_id: id }] });

  cloud.happen('faultResolved', { id: data.getActiveSystemFaults?.items[0]?.id });
  expect((await ask(getSystem, { id })).data.getSystem?.status.name).toBe('online');
  expect((await ask(getLocations, { filter: ['Critical'] })).data.getLocations).toHaveLength(4);
  live.close();
});

test('a homeowner’s code opens a thermostat for changes, which its screen hears of', async () => {
  const id = thermostatOf('Mendes');
  const details = async () => (await ask(getThermostatDetails, { id })).data.getThermostatDetails;
  const change = () => ask(updateThermostatSettings, { id, data: '{"hspHome":19}' });
  expect(await details()).toMatchObject({ access_level: 'Noaccess' });
  expect((await change()).errors?.[0]?.message).toBe('No access to this thermostat');
  expect((await ask(grantPermission, { id, access_code: '123456' })).data.grantPermission).toBe(false);

  const sent = await ask(sendAccessCode, { id });
  expect(sent.data.sendAccessCode).toEqual({ status: true, ambrix_email: 'sofia.mendes@example.com' });
  expect((await ask(grantPermission, { id, access_code: '000000' })).data.grantPermission).toBe(false);
  expect((await ask(grantPermission, { id, access_code: '123456' })).data.grantPermission).toBe(true);
  expect(await details()).toMatchObject({ access_level: 'Temp' });

  const live = connect();
  await live.next();
  live.start('a', ThermostatDatamapSubscription, { thermostatId: id });
  await live.next();
  expect((await change()).errors).toBeUndefined();
  expect(await live.next()).toMatchObject({
    payload: { data: { onDataMapUpdate: { thermostat_id: id, details: '{"hspHome":19}' } } },
  });
  expect(JSON.parse((await details())?.datamap ?? '')).toMatchObject({ hspHome: 19, cspHome: 23 });

  live.start('b', ThermostatStatusUpdateWithThermostatId, { ThermostatId: id });
  await live.next();
  cloud.happen('accessChanged', { id, access_level: 'View' });
  expect(await live.next()).toMatchObject({ payload: { data: { onThermostatStatusUpdate: { id } } } });
  expect(await details()).toMatchObject({ access_level: 'View' });
  live.close();

  await ask(sendAccessCode, { id });
  cloud.clock.advance(15 * 60_000);
  expect((await ask(grantPermission, { id, access_code: '123456' })).data.grantPermission).toBe(false);
});

describe('system profiles', () => {
  const profile = { id: 'aaaaaaaa-0000-4000-8000-000000000000', name: 'Attic', settings: '{"humSP":40}' };
  const system_profile = {
    ...profile,
    thermostat_protocol_id: 'protocol-unitary',
    thermostat_model_id: 'thermostat-model-plus',
    equipment_model_ids: ['family-kaha36', 'family-kvha36'],
  };
  const profiles = async (person: 'owner' | 'neighbour') =>
    (await ask(GET_SYSTEM_PROFILES, {}, person)).data.getSystemProfiles ?? [];

  test('are made, changed and deleted in one organisation, with the refusals that the app knows', async () => {
    const refused = async (answer: Promise<{ errors?: { message: string }[] }>) =>
      (await answer).errors?.[0]?.message;
    const update = { system_profile: { ...profile, name: 'Loft' } };
    expect(await refused(ask(UPDATE_SYSTEM_PROFILE, update))).toBe('System profile does not exist');
    expect(await refused(ask(CREATE_SYSTEM_PROFILE, { system_profile }))).toBeUndefined();
    expect(await refused(ask(CREATE_SYSTEM_PROFILE, { system_profile }))).toBe(
      'SystemProfiles.PRIMARY must be unique',
    );
    expect(await refused(ask(UPDATE_SYSTEM_PROFILE, update, 'neighbour'))).toBe(
      'System profile does not exist',
    );
    const broken = { system_profile: { ...profile, settings: '[]' } };
    expect(await refused(ask(UPDATE_SYSTEM_PROFILE, broken))).toBe('System profile settings are not valid');
    await ask(UPDATE_SYSTEM_PROFILE, update);
    expect((await profiles('owner')).find(({ id }) => id === profile.id)).toMatchObject({
      name: 'Loft',
      type: 'custom',
      equipment_models: [{ prefix: 'KAHA36' }, { prefix: 'KVHA36' }],
    });
    await ask(DELETE_SYSTEM_PROFILE, { id: profile.id });
    expect(await refused(ask(DELETE_SYSTEM_PROFILE, { id: profile.id }))).toBe(
      'System profile does not exist',
    );
  });

  test('the reference tables have the size of real ones', async () => {
    expect(await profiles('owner')).toHaveLength(500);
    expect((await profiles('neighbour')).map(({ type }) => type)).toEqual(Array(4).fill('default'));
    const families = await ask(GET_EQUIPMENT_MODELS, { input: { protocolName: 'All' } });
    expect(families.data.getEquipmentModels).toHaveLength(400);
    const { data } = await ask(GET_CLIMATE_ZONE_MAPPING, {});
    const counties = data.getClimateZoneMapping?.usClimateZone ?? [];
    expect(counties.length).toBeGreaterThan(3200);
    expect(counties.find(({ county }) => county === 'Harris')).toMatchObject({ climate_zone: '2A' });
  });
});

test('a report is listed when it is kept, and can be downloaded', async () => {
  const system_id = systemOf('Hart');
  const report = (preview: boolean) =>
    ask(generateReport, {
      data: {
        system_id,
        preview,
        customer_info: { first_name: 'Amelia' },
        dealer_info: { name: 'Northwind Comfort' },
        reporter_name: 'Olivia Owner',
        report_name: 'After the repair (second visit)',
        reportType: 'Homeowner',
        timezone: 'America/Chicago',
      },
    });
  await report(true);
  const kept = (await report(false)).data.generateReport;
  const { data } = await ask(GET_REPORTS, { system_id, orderBy: 'DESC', sortBy: 'created_at' });
  expect(data.getReports?.items).toEqual([kept]);

  const signed = await ask(GET_REPORT_SIGNED_URL, { reportId: kept?.id ?? '' });
  const file = await fetch(signed.data.getReportSignedUrl ?? '');
  expect(file.headers.get('content-type')).toBe('application/pdf');
  expect(await file.text()).toMatch(/^%PDF-[^]*After the repair \\\(second visit\\\)[^]*%%EOF\n$/);
});

test('what a user has seen and chosen is remembered', async () => {
  const user = { user_id: 'user-owner', device_type: 'ios' } as const;
  const isDue = async (device_type: 'ios' | 'android') =>
    (await ask(getApplicationUpdateVisible, { ...user, device_type })).data.getApplicationUpdateVisible;
  await ask(setApplicationUpdateVisible, user);
  expect(await isDue('ios')).toEqual({ is_seen: true, display_whatsnew: false });
  expect(await isDue('android')).toEqual({ is_seen: false, display_whatsnew: true });

  await ask(updateDashboardPreference, { dashboards: ['widget-health', 'widget-faults'] });
  const { data } = await ask(getUserDashboardPreference, {});
  expect(data.getUserPreference?.dashboards?.map(({ type }) => type)).toEqual([
    'SystemHealth',
    'CriticalFault',
  ]);
});

test('an address can be searched for, chosen and located', async () => {
  const get = async (address: string) =>
    (await fetch(`${cloud.url}${address}&language=en&key=any`)).json() as Promise<never>;
  const found: { predictions: { place_id: string; description: string }[] } = await get(
    '/places/autocomplete/json?input=800%20macl',
  );
  expect(found.predictions).toMatchObject([{ description: '800 Macleod Trail SE, Calgary, AB, Canada' }]);
  const chosen: { result: { formatted_address: string } } = await get(
    `/places/details/json?placeid=${found.predictions[0]?.place_id}`,
  );
  expect(chosen.result.formatted_address).toBe('800 Macleod Trail SE, Calgary, AB T2P 1J9, Canada');
  const located = await get(
    `/geocode/json?address=${encodeURIComponent(`${chosen.result.formatted_address},`)}`,
  );
  expect(located).toEqual({ status: 'OK', results: [chosen.result] });
  expect(await get('/geocode/json?address=Nowhere%2C%20Canada%2C')).toMatchObject({
    results: [{ formatted_address: 'Canada' }],
  });
});

test('five thousand customers are searched without a wait', async () => {
  cloud.seedCustomers(5000);
  const started = process.cpuUsage();
  const { data } = await ask(getCustomers, { query: 'quigley', sortBy: 'status', page: 1, pageSize: 18 });
  expect(data.getCustomers).toMatchObject({ count: 200, pageSize: 18 });
  expect(process.cpuUsage(started).user).toBeLessThan(1_000_000);
});
