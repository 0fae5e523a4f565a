import { databases } from '@/platform/database';
import { family, profile } from '../../testing/records';
import { SystemProfileSchema, tables, type OfflineRecords } from '../tables';
import { table, text, withDefault, type Table } from './declarations';
import { ObjectDatabase } from './ObjectDatabase';

let file = 0;
let database: ObjectDatabase<OfflineRecords>;

beforeAll(() => databases.prepare('file'));
beforeEach(() => {
  file += 1;
  database = new ObjectDatabase<OfflineRecords>(`file ${file}`, tables);
});

const save = (name: keyof OfflineRecords, ...records: object[]) =>
  database.write(() => records.forEach((record) => database.save(name, record)));
const ids = (rows: { id: string }[]) => rows.map(({ id }) => id);

test('a record comes back with its nested records, defaults and no undeclared field', () => {
  save('SystemProfile', { ...profile('one'), device_id: 'phone' });
  expect(database.read('SystemProfile')).toEqual([
    {
      ...profile('one'),
      thermostat_protocol: {
        id: 'protocol',
        name: 'Unitary',
        is_orvik_brand: null,
        is_tovrel_brand: null,
        is_halvern_brand: null,
        created_at: null,
        updated_at: null,
      },
      sync_status: false,
      action: 'NoAction',
    },
  ]);
});

test('an update changes the fields that it holds, also in nested records, and keeps the place of the row', () => {
  save('ThermostatProtocol', { id: 'protocol', name: 'Unitary', is_tovrel_brand: true });
  save('SystemProfile', profile('one'), profile('two'));
  save('SystemProfile', { id: 'one', name: 'renamed', description: 'new' });

  const [one, two] = database.read('SystemProfile');
  expect(one).toMatchObject({ ...profile('one'), name: 'renamed', description: 'new' });
  expect(two?.id).toBe('two');
  expect(database.find('ThermostatProtocol', 'protocol')?.is_tovrel_brand).toBe(true);
});

test('a reference outlives the emptying and refilling of its table', () => {
  save('SystemProfile', profile('one'));
  database.write(() => {
    database.delete('ThermostatProtocol');
    database.save('ThermostatProtocol', { id: 'protocol', name: 'Unitary 2' });
  });
  const found = database.read('SystemProfile', { where: [['thermostat_protocol.id', '=', 'protocol']] });
  expect(found[0]?.thermostat_protocol?.name).toBe('Unitary 2');
});

test('a table that was replaced is still there when the file is opened again', async () => {
  await database.stage('ThermostatModel', [{ id: 'one', name: 'One' }]);
  database.write(() => database.takeStaged('ThermostatModel'));
  const opened = new ObjectDatabase<OfflineRecords>(`file ${file}`, tables);
  expect(ids(opened.read('ThermostatModel'))).toEqual(['one']);
});

test('a list is read in its own order, without the records that left it', () => {
  const county = (id: string, climate_zone: string, name = 'Harris') => ({
    id,
    climate_zone,
    county: name,
    created_at: '',
    updated_at: '',
  });
  save('ClimateZoneMapping', { usClimateZone: [county('gone', '1A')], canadaClimateZone: [] });
  database.write(() => database.delete('ClimateZoneMapping'));
  const usClimateZone = [county('b', '2A'), county('other', '4C', 'King'), county('a', '3A')];
  save('ClimateZoneMapping', { usClimateZone, canadaClimateZone: [] });

  expect(ids(database.readList('ClimateZoneMapping', 'usClimateZone', [['county', '=', 'Harris']]))).toEqual([
    'b',
    'a',
  ]);
});

test.each([
  ['a missing field', { ...profile('bad'), settings: undefined }],
  ['a wrong type', { ...profile('bad'), name: 7 }],
  ['a bad nested record', { ...profile('bad'), equipment_models: [{ ...family('odd'), prefix: null }] }],
])('a record with %s undoes its whole transaction', (_fault, bad) => {
  save('SystemProfile', profile('kept'));
  expect(() =>
    database.write(() => {
      database.delete('SystemProfile');
      database.save('SystemProfile', profile('good'));
      database.save('SystemProfile', bad);
    }),
  ).toThrow();
  expect(ids(database.read('SystemProfile'))).toEqual(['kept']);
  save('SystemProfile', profile('later'));
  expect(ids(database.read('SystemProfile'))).toEqual(['kept', 'later']);
});

describe('conditions', () => {
  beforeEach(() =>
    save(
      'SystemProfile',
      profile('b', { name: `Jo's "50%" home` }),
      profile('a', { name: 'JO', type: 'default', equipment_models: [family('other')] }),
      profile('c', { name: 'attic', sync_status: true, organization_id: null }),
    ),
  );

  test.each([
    [[['name', '=', `Jo's "50%" home`]], ['b']],
    [[['name', '=', 'jo']], []],
    [[['name', 'begins with', 'jo']], ['b', 'a']],
    [[['name', 'begins with', `jo's "50%`]], ['b']],
    [[['name', 'begins with', 'j%']], []],
    [[['name', 'begins with', '_o']], []],
    [[['type', '!=', 'default']], ['b', 'c']],
    [[['organization_id', '!=', 'northwind']], ['c']],
    [[['sync_status', '=', true]], ['c']],
    [[['equipment_models.id', '=', 'indoor']], ['b', 'c']],
    [
      [
        ['equipment_models.id', '=', 'indoor'],
        ['name', 'begins with', 'a'],
      ],
      ['c'],
    ],
  ] as const)('%j', (where, expected) => {
    expect(ids(database.read('SystemProfile', { where }))).toEqual(expected);
  });

  test('a result is sorted by a field', () => {
    expect(ids(database.read('SystemProfile', { sortBy: 'id', descending: true }))).toEqual(['c', 'b', 'a']);
  });
});

describe('when other tables are declared', () => {
  const { thermostat_protocol_id: _, ...fields } = SystemProfileSchema.fields;
  const newer = table('SystemProfile', 'id', { ...fields, colour: withDefault(text, 'red') });
  const declared = tables.map((each) => (each === SystemProfileSchema ? newer : each));
  const renewed = (replaced: readonly Table[] = declared) =>
    new ObjectDatabase<OfflineRecords>(`file ${file}`, replaced, {
      table: 'SystemProfile',
      where: [['action', '!=', 'NoAction']],
    });

  beforeEach(() => {
    save('WritableKeys', { key_name: 'tempSP' });
    save(
      'SystemProfile',
      profile('sent', { equipment_models: [family('unused')] }),
      profile('b', { action: 'ProfileDeleted' }),
      profile('a', { action: 'ProfileAdded' }),
    );
  });

  test('only the lasting rows are kept, with all that they refer to', () => {
    const { thermostat_protocol_id: _id, ...added } = database.find('SystemProfile', 'a')!;
    const next = renewed();
    expect(next.find('SystemProfile', 'a')).toEqual({ ...added, colour: 'red' });
    expect(ids(next.read('SystemProfile'))).toEqual(['b', 'a']);
    expect(next.find('Model', 'unused')).toBeUndefined();
    expect(next.isEmpty('WritableKeys')).toBe(true);
    expect(ids(renewed().read('SystemProfile'))).toEqual(['b', 'a']);
  });

  test('a failure on the way leaves the old file as it was', () => {
    expect(() => renewed([...declared, table('systemprofile', 'id', fields)]).read('SystemProfile')).toThrow(
      'already exists',
    );
    expect(ids(renewed().read('SystemProfile'))).toEqual(['b', 'a']);
  });

  test('a row that does not fit is left out and told of', () => {
    const warn = jest.spyOn(console, 'warn').mockImplementation();
    const stricter = table('SystemProfile', 'id', { ...fields, description: text });
    save('SystemProfile', { id: 'a', description: 'fits' });
    const next = renewed(tables.map((each) => (each === SystemProfileSchema ? stricter : each)));
    expect(ids(next.read('SystemProfile'))).toEqual(['a']);
    expect(warn).toHaveBeenCalledWith(expect.any(String), 'SystemProfile', 'b');
  });
});
