import { getBrandName } from '@/constants/brand';
import { ProfileTypes } from '@/constants/enumerations';
import { StringConstants } from '@/constants/strings';
import type { Datamap, DatamapKey, PartialDatamap } from '@/datamap';
import { getBrandSettings, findEquipmentModel, getEquipmentSettings } from '../offline/referenceLookups';
import type { ClimateZone, SystemProfile } from '../offline/tables';

export interface GenerationOptions {
  /** The kind of the outdoor family, such as "Heat Pump"; empty without one. */
  outdoorDevice?: string;
  operatingModel?: string;
  brandName?: string;
  dummyModelNumber?: string;
  /** The datamap of the thermostat that the profile is for. */
  currentProfileSettings?: PartialDatamap;
  settings?: Pick<ClimateZone, 'settings'>;
}

const { EquipmentName } = StringConstants;

/** Say that a profile leaves a setting to the thermostat. */
const unavailableDatamapValues: readonly unknown[] = [255, 65535];

/** What a thermostat knows better about itself and its equipment than any profile. */
const ownKeys: ReadonlySet<string> = new Set<DatamapKey>([
  'statModel',
  'statBrand',
  'ctIFCModelNoCharacter1_15',
  'ctAHModelNoCharacter1_15',
  'ctOutdoorModelNoCharacter1_15',
]);

/** Until the real equipment is found, a profile pretends a unit of its outdoor family, so that the editor offers its settings. */
const dummyUnits: Record<string, { model: DatamapKey; type: DatamapKey; code: number } | undefined> = {
  [EquipmentName.Furnace]: { model: 'ctIFCModelNoCharacter1_15', type: 'ctIFCUnitType', code: 3 },
  [EquipmentName.Air_Handler]: { model: 'ctAHModelNoCharacter1_15', type: 'ctAHUnitType', code: 4 },
  [EquipmentName.Heat_Pump]: { model: 'ctOutdoorModelNoCharacter1_15', type: 'ctOutdoorUnitType', code: 6 },
  [EquipmentName.Air_Conditioner]: {
    model: 'ctOutdoorModelNoCharacter1_15',
    type: 'ctOutdoorUnitType',
    code: 5,
  },
};

const UNSET = 255;

/** Keys that climate zones tune only where the outdoor unit has them. */
const tunedWhereSet: ReadonlySet<string> = new Set<DatamapKey>([
  'ctOutdoorCoolTrimFactorHigh',
  'ctOutdoorCoolAirflowProfiles',
  'ctOutdoorCoolBlowerOnDelay',
  'ctOutdoorCoolBlowerOffDelay',
  'ctOutdoorDehumidificationEnable',
  'ctOutdoorCoolTrimFactorInt',
  'ctOutdoorCoolTrimFactorLow',
  'ctOutdoorCoolMaxRPSOffset',
  'ctOutdoorHPTrimFactorHigh',
  'ctOutdoorHPTrimFactorInt',
  'ctOutdoorHPTrimFactorLow',
  'ctOutdoorHPBlowerOnDelay',
  'ctOutdoorHPBlowerOffDelay',
  'ctOutdoorHeatMaxRPSOffset',
]);

const entriesOf = (datamap: PartialDatamap) => Object.entries(datamap) as [DatamapKey, Datamap[DatamapKey]][];

const overlay = (settings: PartialDatamap, row?: { settings: string }): PartialDatamap =>
  row ? { ...settings, ...JSON.parse(row.settings) } : settings;

const withDefaults = (settings: PartialDatamap, options: GenerationOptions): PartialDatamap => {
  const { outdoorDevice = '', operatingModel, brandName = '' } = options;
  const equipped = overlay(settings, getEquipmentSettings(outdoorDevice, operatingModel)[0]);
  return overlay(equipped, getBrandSettings(brandName)[0]);
};

function withDummyUnit(
  settings: PartialDatamap,
  { outdoorDevice = '', dummyModelNumber = '' }: GenerationOptions,
): PartialDatamap {
  const unit = dummyUnits[outdoorDevice];
  return unit ? { ...settings, [unit.model]: dummyModelNumber, [unit.type]: unit.code } : settings;
}

function withoutDummyUnit(
  settings: PartialDatamap,
  { outdoorDevice = '' }: GenerationOptions,
): PartialDatamap {
  const unit = dummyUnits[outdoorDevice];
  if (!unit) return settings;
  const { [unit.model]: _model, [unit.type]: _type, ...others } = settings;
  return others;
}

/** The thermostat's own value wherever the profile has none to offer. Keys that the profile lacks stay out. */
function fitToThermostat(
  settings: PartialDatamap,
  { currentProfileSettings = {} }: GenerationOptions,
): PartialDatamap {
  const taken = entriesOf(currentProfileSettings).filter(([key]) => {
    const value = settings[key];
    return (
      value !== undefined && value !== null && (unavailableDatamapValues.includes(value) || ownKeys.has(key))
    );
  });
  return { ...settings, ...Object.fromEntries(taken) };
}

/** The values of a climate zone that change anything on a thermostat with these settings. */
export function climateChanges(
  settings: PartialDatamap,
  zone: Pick<ClimateZone, 'settings'>,
): PartialDatamap {
  const tuned = entriesOf(JSON.parse(zone.settings)).filter(([key]) => {
    const value = settings[key];
    return value !== undefined && value !== null && !(tunedWhereSet.has(key) && value === UNSET);
  });
  return Object.fromEntries(tuned);
}

/** A thermostat that gets a profile stays in the view for installers. */
const inInstallerView = (settings: PartialDatamap): PartialDatamap => ({ ...settings, commissionStatus: 0 });

/** The settings of a profile of this kind, made from a base. */
export function generateSystemProfile(
  kind: ProfileTypes,
  settings: PartialDatamap,
  options: GenerationOptions = {},
): PartialDatamap {
  switch (kind) {
    case ProfileTypes.New:
      return withDummyUnit(withDefaults(settings, options), options);
    case ProfileTypes.Default:
      return inInstallerView(fitToThermostat(withDefaults(settings, options), options));
    case ProfileTypes.Custom:
      return inInstallerView(fitToThermostat(withoutDummyUnit(settings, options), options));
    case ProfileTypes.ClimateOptimised:
      return inInstallerView(
        options.settings ? { ...settings, ...climateChanges(settings, options.settings) } : settings,
      );
    case ProfileTypes.Current:
      return inInstallerView(settings);
    default:
      return settings;
  }
}

/** What a new profile for an outdoor family starts from; nothing for a family that the phone does not know. */
export function generateFinalSettings(
  { id, name = '' }: { id?: string; name?: string },
  { settings }: Pick<SystemProfile, 'settings'>,
): PartialDatamap {
  const family = findEquipmentModel(id);
  if (!family) return {};
  return generateSystemProfile(ProfileTypes.New, JSON.parse(settings), {
    outdoorDevice: name,
    operatingModel: family.operating_model ?? undefined,
    dummyModelNumber: family.dummy_model_number ?? '',
    brandName: getBrandName(),
  });
}
