import { DatamapDefaults } from './defaults';
import { TemperatureUnit } from './enumerations';
import type { Datamap, Expand, PartialDatamap } from './record';
import { each, expand, forEachKey } from './record';

const names = [
  'mode',
  'tempSPMin',
  'tempSPMax',
  'tempDeltaMin',
  'tempOffset',
  'humDeltaMin',
  'humSP',
  'dehumSP',
  'humOffset',
  'geofencingEnabled',
  'overcoolAmount',
  'dealerName',
  'dealerEmail',
  'dealerPhone',
  'dealerWebsite',
  'dealerMessage',
  'language',
  'units',
  'systemTime24',
  'deviceName',
  'deviceNameCustom',
  'lightBarEnabled',
  'schedEnabled',
  'schedOverrideDuration',
  'sched{Day}Part{1-4}Enabled',
  'sched{Day}Part{1-4}Label',
  'sched{Day}Part{1-4}Time',
  'sched{Day}Part{1-4}Action',
  'sched{Day}Part{1-4}csp',
  'sched{Day}Part{1-4}hsp',
  'alertMediaAirFilterDaysLimit',
  'alertHEPAAirFilterDaysLimit',
  'alertElectronicAirFilterDaysLimit',
  'alertServiceDaysLimit',
  'NumElectronicfilters',
  'NumHEPAfilters',
  'NumMediafilters',
  'AuxHeaterConnection',
  'AuxHeaterControl',
  'AuxHeaterControlTonSecondaryAux',
  'AuxHeaterControlToffSecondaryAux',
  'AuxHeaterSetPointGap',
  'AuxHeaterControlTonPrimaryAux',
  'AuxHeaterControlToffPrimaryAux',
  'AuxHeaterHeatPumpLockout',
  'AuxHeaterLockout',
  'AuxHeaterHeatPumpLockoutEnable',
  'AuxHeaterLockoutEnable',
  'Q5Q6R33AutoChangeoverStartTimerDiff',
  'Q5Q6R33ForcedAutoChangeoverDiff',
  'Q5Q6R33HeatCoolChangeoverTimer',
  'R33IndoorUnitType',
  'R33IndoorUnitSerialNumber',
  'R33IndoorUnitModelName',
  'R33OutdoorUnitSerialNumber',
  'R33OutdoorUnitModelName',
  'ctSystemCapCool',
  'ctSystemCapHeat',
] as const;

/** The keys that a system profile keeps. */
export type ProfileKey = Expand<(typeof names)[number]>;

const profileKeys: ProfileKey[] = [];
for (const name of names) expand(name, (key) => profileKeys.push(key as ProfileKey));

const pick = (datamap: PartialDatamap) =>
  Object.fromEntries(profileKeys.filter((key) => key in datamap).map((key) => [key, datamap[key]]));

/** A new profile's settings. */
export const initialDatamapState: Readonly<Pick<Datamap, ProfileKey>> = Object.freeze({
  ...(pick(DatamapDefaults) as Pick<Datamap, ProfileKey>),
  tempSPMax: 32,
  dehumSP: 50,
  geofencingEnabled: true,
  lightBarEnabled: 1,
  ...each('sched{Day}Part{1-2}Enabled', true),
  NumElectronicfilters: 1,
  NumHEPAfilters: 1,
  AuxHeaterControl: 0,
  AuxHeaterHeatPumpLockout: -9.4,
  AuxHeaterHeatPumpLockoutEnable: 0,
  AuxHeaterLockoutEnable: 0,
});

const MAX_OVERCOOL = 2;

const longest = new Map<string, number>();
forEachKey((key, { maxLength }) => maxLength !== undefined && longest.set(key, maxLength));

/** What of a datamap may leave the app as a profile's settings. */
export function profileSettings(datamap: PartialDatamap): Partial<Pick<Datamap, ProfileKey>> {
  const settings: Partial<Pick<Datamap, ProfileKey>> = pick(datamap);
  const { units, overcoolAmount = 0 } = settings;
  if (units === TemperatureUnit.Fahrenheit && overcoolAmount > MAX_OVERCOOL) {
    settings.overcoolAmount = MAX_OVERCOOL;
  }
  // One text that is too long would make a thermostat refuse them all.
  const fitting = Object.entries(settings).map(([key, value]) => [
    key,
    typeof value === 'string' ? value.slice(0, longest.get(key)) : value,
  ]);
  return Object.fromEntries(fitting);
}
