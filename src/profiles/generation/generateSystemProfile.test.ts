/*
 * Checks how settings are layered for different kinds of profile and when the sources for that
 * count as present. The first tests rely on the equipment, brand and family rows stored at the
 * start; the last one empties tables and refills them from a simulated cloud, so it has to stay
 * behind them.
 */
import type { PartialDatamap } from '@/datamap';
import { prepareOfflineDB } from '../offline/database';
import { replaceData } from '../offline/writers';
import { CloudOfProfiles } from '../testing/cloudOfProfiles';
import { family } from '../testing/records';
import {
  generateFinalSettings,
  generateSystemProfile,
  type GenerationOptions,
} from './generateSystemProfile';
import { bringProfileSources } from './sources';

const stamps = { created_at: '', updated_at: '' };
/**
 * Settings are written as JSON text, since the generator parses them when it lays a row over a
 * profile.
 */
const row = (id: string, settings: PartialDatamap, fields: object) => ({
  id,
  ...stamps,
  ...fields,
  settings: JSON.stringify(settings),
});

beforeAll(async () => {
  await prepareOfflineDB();
  await replaceData('EquipmentSettings', [
    row('pump', { humSP: 30, dehumSP: 55 }, { name: 'Heat Pump', operating_model: 'Two Stage' }),
  ]);
  await replaceData('BrandSetting', [row('tovrel', { dehumSP: 60 }, { brand: 'Tovrel' })]);
  const known = { title: '', thermostat_protocol_id: 'protocol', operating_model: 'Two Stage' };
  // The dummy model number is what a new profile shows as its outdoor unit until a real one is
  // known.
  await replaceData('EquipmentModels', [{ ...family('pump'), ...known, dummy_model_number: 'PUMP00' }]);
});

test('a new profile has the settings of its equipment, then of the brand, and a unit of its family', () => {
  const standard = { settings: '{"humSP":40,"dehumSP":50,"commissionStatus":1}' };
  // The equipment row turns 40 and 50 into 30 and 55, then the brand row turns 55 into 60.
  // commissionStatus stays 1, because a new profile is not put in the installer view.
  expect(generateFinalSettings({ id: 'pump', name: 'Heat Pump' }, standard)).toEqual({
    humSP: 30,
    dehumSP: 60,
    commissionStatus: 1,
    ctOutdoorModelNoCharacter1_15: 'PUMP00',
    ctOutdoorUnitType: 6,
  });
  // The id decides, not the name: an unknown family gives no settings at all, although 'Heat Pump'
  // has a row.
  expect(generateFinalSettings({ id: 'unknown', name: 'Heat Pump' }, standard)).toEqual({});
});

const thermostat: PartialDatamap = {
  statModel: 'AXOPLUS',
  humSP: 20,
  tempSPMax: 30,
  ctOutdoorModelNoCharacter1_15: 'REAL24',
  ctIFCModelNoCharacter1_15: 'FURNACE',
};
/**
 * dehumSP is in none of the bases tuned below, so its absence from their results shows that a zone
 * adds no keys.
 */
const zone = { settings: '{"ctOutdoorCoolTrimFactorHigh":7,"humSP":33,"dehumSP":44}' };

// In the first case 65535 yields to 20 and statModel to the thermostat's, while 21 stands against
// 20. In the second, the pretended outdoor keys go before the fitting, so REAL24 finds no key to
// fill, but the empty furnace model does get FURNACE. In the last two, 255 blocks a trim factor of
// the outdoor unit but not humSP, which becomes 33.
test.each<[string, Parameters<typeof generateSystemProfile>[0], PartialDatamap, GenerationOptions, object]>([
  [
    'a standard profile leaves to the thermostat what it does not set',
    'Default',
    { statModel: 'OTHER', humSP: 65535, dehumSP: 21 },
    { currentProfileSettings: { ...thermostat, dehumSP: 20 } },
    { statModel: 'AXOPLUS', humSP: 20, dehumSP: 21, commissionStatus: 0 },
  ],
  [
    'a custom profile is applied without the unit that it pretended',
    'Custom',
    {
      ctOutdoorModelNoCharacter1_15: 'PUMP00',
      ctOutdoorUnitType: 6,
      ctIFCModelNoCharacter1_15: '',
      commissionStatus: 1,
    },
    { outdoorDevice: 'Heat Pump', currentProfileSettings: thermostat },
    { ctIFCModelNoCharacter1_15: 'FURNACE', commissionStatus: 0 },
  ],
  [
    'a climate zone tunes what the thermostat has',
    'ClimateOptimised',
    { ctOutdoorCoolTrimFactorHigh: 3, humSP: 255 },
    { settings: zone },
    { ctOutdoorCoolTrimFactorHigh: 7, humSP: 33, commissionStatus: 0 },
  ],
  [
    'a climate zone tunes no outdoor unit that has no such setting',
    'ClimateOptimised',
    { ctOutdoorCoolTrimFactorHigh: 255 },
    { settings: zone },
    { ctOutdoorCoolTrimFactorHigh: 255, commissionStatus: 0 },
  ],
])('%s', (_, kind, settings, options, expected) => {
  expect(generateSystemProfile(kind, settings, options)).toEqual(expected);
});

test('what a profile is made from is fetched where the phone lacks it; nothing for an equipment is no lack', async () => {
  await replaceData('EquipmentSettings', []);
  await replaceData('ClimateZoneSettings', { climateZoneSetting: [], brandProfileSetting: [] });
  const cloud = new CloudOfProfiles();
  // Offline there is no way to fill the emptied table.
  expect(await bringProfileSources(false)).toBe(false);
  // Online is not enough either: as long as the cloud has no equipment settings to give, the
  // sources stay missing.
  expect(await bringProfileSources(true)).toBe(false);
  cloud.answers.getEquipmentSettings = () => [
    row('pump', { humSP: 30 }, { name: 'Heat Pump', operating_model: 'Two Stage' }),
  ];
  expect(await bringProfileSources(true)).toBe(true);
  // The rows fetched a moment ago are on the phone now, so no connection is needed.
  expect(await bringProfileSources(false)).toBe(true);
  // The set folds repeated requests into one name. Although the climate settings were emptied too,
  // they are not asked for.
  expect(new Set(cloud.sent)).toEqual(new Set(['getEquipmentSettings']));
});
