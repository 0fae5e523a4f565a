/*
 * Checks the way from a place to a climate zone, from there to the ordered offer, and from a
 * chosen profile to its prepared settings. The reference tables are filled once in the offline
 * database and shared by the tests, which read them through the real lookups. Rows are arranged so
 * that a wrong match or a wrong order would give another id or name.
 */
import type { FoundEquipment } from '@/routes/profiles';
import { prepareOfflineDB } from '../offline/database';
import type { SystemProfile } from '../offline/tables';
import { replaceData } from '../offline/writers';
import { family, profile } from '../testing/records';
import { CURRENT_PROFILE, generatedProfiles, offeredProfiles, prepareProfile } from './applicableProfiles';
import { findClimateOptimizedProfile } from './climateZone';

const stamps = { created_at: '', updated_at: '' };
/**
 * The defaults match the pump family below in name, operating model and refrigerant, so a row
 * differs just by what a test overrides.
 */
const zoneSettings = (id: string, climate_zone: string, fields = {}) => ({
  id,
  climate_zone,
  name: 'Heat Pump',
  operating_model: 'Two Stage',
  refrigerant_type: 'R32',
  settings: '{"humSP":33}',
  ...stamps,
  ...fields,
});
/**
 * The points share one longitude with the places looked up, so latitude alone decides the
 * distance, at about 69 miles a degree.
 */
const point = (id: string, latitude: string, climate_zone: string) => ({
  id,
  latitude,
  longitude: '-93',
  climate_zone,
  ...stamps,
});
const county = (id: string, name: string, climate_zone: string) => ({
  id,
  county: name,
  climate_zone,
  state: { id: `state-${id}`, name: id, short_code: id },
  ...stamps,
});

const equipment: FoundEquipment[] = [
  { id: 'pump', prefix: 'PUMP', name: 'Heat Pump', type: 'Outdoor' },
  { id: 'indoor', prefix: 'INDOOR', name: 'Air Handler', type: 'Indoor' },
];

beforeAll(async () => {
  // The tables must exist before replaceData can fill them.
  await prepareOfflineDB();
  const known = { title: '', thermostat_protocol_id: 'protocol', operating_model: 'Two Stage' };
  await replaceData('EquipmentModels', [{ ...family('pump'), ...known, refrigerant_type: 'R32' }]);
  await replaceData('ThermostatProtocol', [{ id: 'protocol', name: 'Unitary', is_tovrel_brand: true }]);
  await replaceData('ThermostatModel', [{ id: 'plus', name: 'Axo+', type: 'AxoPlus' }]);
  // The row 'other' stands first in zone 4A but has no refrigerant, so a lookup that ignored the
  // refrigerant would return it instead of 'four'.
  await replaceData('ClimateZoneSettings', {
    climateZoneSetting: [
      zoneSettings('other', '4A', { refrigerant_type: null }),
      zoneSettings('four', '4A'),
      zoneSettings('six', '6A'),
    ],
    brandProfileSetting: [],
  });
  // Two counties share the name Clay, and the first one decides. Among the points, 'far' is listed
  // before 'near' to show that order counts, not closeness.
  await replaceData('ClimateZoneMapping', {
    usClimateZone: [county('TX', 'Clay', '4A'), county('MN', 'Clay', '6A')],
    canadaClimateZone: [point('far', '45.7', '6A'), point('near', '45.1', '4A')],
  });
});

const country = (name: string) => ({ id: '', name, short_code: '' });

// From latitude 45, 'far' is 0.7 degrees or about 48 miles away, within the 50, and wins although
// 'near' is closer. From 44.6 it is about 76 miles away, so 'near' at about 35 is taken. From 40
// both are hundreds of miles off.
test.each([
  ['a county, in whatever state', { country: country('United States'), county: 'Clay' }, 'four'],
  ['the first point in reach', { country: country('Canada'), latitude: 45, longitude: -93 }, 'six'],
  ['the only point in reach', { country: country('Canada'), latitude: 44.6, longitude: -93 }, 'four'],
  ['nothing in reach', { country: country('Canada'), latitude: 40, longitude: -93 }, undefined],
  ['no country', {}, undefined],
])('the climate of a place is that of %s', (_, place, expected) => {
  expect(findClimateOptimizedProfile(place, equipment)?.id).toBe(expected);
  // Without equipment there is no outdoor unit to recommend anything for, whatever the place.
  expect(findClimateOptimizedProfile(place, null)).toBeUndefined();
});

const datamap = { humSP: 40, statModel: 'AXOPLUS', commissionStatus: 1 };
const stored = [
  profile('mine', { equipment_models: [family('pump'), family('indoor', 'Indoor')] }),
  profile('alien'),
  profile('standard', { type: 'default', equipment_models: [] }),
] as SystemProfile[];
/**
 * Protocol name and model type must match the stored rows, or generatedProfiles returns an empty
 * list.
 */
const thermostat = { protocolName: 'Unitary', modelType: 'AxoPlus', datamap };

test('a thermostat is offered its own settings, the standard ones, those for its climate and those that fit it', () => {
  const climateZone = findClimateOptimizedProfile(
    { country: country('United States'), county: 'Clay' },
    equipment,
  );
  const generated = generatedProfiles({ ...thermostat, equipment, climateZone });
  const names = (list: readonly FoundEquipment[] | null) =>
    offeredProfiles(generated, stored, list).map(({ name }) => name);
  // 'standard' has no equipment models and so does not fit; it is here because no fitting profile
  // is a default one. 'alien' is dropped.
  expect(names(equipment)).toEqual(['Current Profile', 'standard', 'Climate Optimized (4A)', 'mine']);
  // An empty list demands no prefix, so 'alien' passes too, and 'standard' fits by itself without
  // being added twice.
  expect(names([])).toEqual(['Current Profile', 'standard', 'Climate Optimized (4A)', 'mine', 'alien']);
  // Null withholds even the climate profile.
  expect(names(null)).toEqual(['Current Profile']);
});

test('a user who names a profile like the generated one gets it made ready all the same', () => {
  const [current] = generatedProfiles({ ...thermostat, equipment });
  expect(current?.id).toBe(CURRENT_PROFILE);
  // The generated profile passes unchanged, so commissionStatus stays 1.
  expect(current && prepareProfile(current, equipment, datamap).settings).toEqual(datamap);
  // Has the name but not the id, so it goes the way of a custom profile: 255 yields to the
  // thermostat's 40, commissionStatus becomes 0, and statModel stays out because the profile lacks
  // it.
  const namesake = { ...profile('own', { name: 'Current Profile', settings: '{"humSP":255}' }) };
  expect(prepareProfile(namesake as SystemProfile, equipment, datamap).settings).toEqual({
    humSP: 40,
    commissionStatus: 0,
  });
});

test('a standard profile leaves to the thermostat what it does not settle itself, and is then for its equipment', () => {
  const standard = profile('standard', { type: 'default', settings: '{"humSP":255,"mode":2}' });
  // The thermostat's mode 1 loses to the profile's 2, since 2 is a real choice; only humSP, at
  // 255, is left to the thermostat.
  const prepared = prepareProfile(standard as SystemProfile, equipment, { ...datamap, mode: 1 });
  expect(prepared.settings).toEqual({ humSP: 40, mode: 2, commissionStatus: 0 });
  // The profile names no equipment, so these ids come from the units found, the outdoor one first.
  expect(prepared.equipment_models.map(({ id }) => id)).toEqual(['pump', 'indoor']);
});
