/*
 * Builds the profiles that a thermostat can be offered and makes the chosen one ready for it.
 * generatedProfiles derives up to two profiles from the thermostat's datamap, offeredProfiles
 * merges them with the stored ones in display order, and prepareProfile turns one of the result
 * into settings and equipment. The two fixed ids tie these steps together: they decide the place
 * in the list and whether the settings still need work. Brand, protocols, models and equipment
 * families are looked up at the time of each call, so results follow what the phone has stored by
 * then.
 */
import { AppBrand, getBrandName } from '@/constants/brand';
import { ProfileTypes, ThermostatModelType } from '@/constants/enumerations';
import { indoorEquipments, outdoorEquipments } from '@/constants/equipment';
import { StringConstants } from '@/constants/strings';
import type { PartialDatamap } from '@/datamap';
import { ApplyProfileType } from '@/profiles/profileChanges';
import type { FoundEquipment, ProfileEquipment } from '@/routes/profiles';
import { SystemProfileApiType } from '@/tools/local/protocols';
import { findEquipmentModelByType } from '@/utils/common';
import { generateSystemProfile } from '../generation/generateSystemProfile';
import { getThermostatModels, getThermostatProtocols } from '../offline/profileStore';
import { findEquipmentModel } from '../offline/referenceLookups';
import type { ClimateZone, SystemProfile } from '../offline/tables';

/**
 * The part that generated and stored profiles have in common, so that both can stand in one list.
 */
export type ApplicableProfile = Pick<
  SystemProfile,
  'id' | 'name' | 'description' | 'type' | 'settings' | 'thermostat_protocol' | 'thermostat_model'
> & { equipment_models: readonly (ProfileEquipment | FoundEquipment)[] };

/**
 * Generated profiles are known by these ids, never by name, because a user may give a stored
 * profile the same name.
 */
export const CURRENT_PROFILE = 'c07c6a60-05cc-4bc6-899b-687b4a50a973';
export const CLIMATE_PROFILE = 'c07c6a60-05cc-4bc6-899b-687b4a50a245';

const thermostatModelTypes: Record<string, string | undefined> = {
  'Axo+ Smart': ThermostatModelType.AxoPlus,
  'Axo Touch Smart': ThermostatModelType.AxoTouch,
  'Axo Lite Smart': ThermostatModelType.AxoLite,
};

const isTovrel = () => getBrandName() === AppBrand.Tovrel;

/** The model of the device that was chosen among the tools. */
export const modelTypeOf = (deviceName: string) =>
  isTovrel() ? thermostatModelTypes[deviceName] : ThermostatModelType.Orvik;

/**
 * The brand flag is checked along with the name, so a protocol of the same name that belongs to
 * the other brand is passed over. Undefined as long as no such protocol is stored.
 */
export const findProtocol = (name: string) =>
  getThermostatProtocols().find(
    (protocol) => protocol.name === name && protocol[isTovrel() ? 'is_tovrel_brand' : 'is_orvik_brand'],
  );

interface Thermostat {
  protocolName: string;
  /** The type of its model. */
  modelType?: string | null;
  datamap: PartialDatamap;
  /**
   * Null offers the current profile alone; an empty list puts no demand on the stored profiles.
   */
  equipment: readonly FoundEquipment[] | null;
  climateZone?: ClimateZone;
}

/** The thermostat's own settings as a profile and, where its climate is known, what the cloud makes of them. */
export function generatedProfiles(thermostat: Thermostat): ApplicableProfile[] {
  const { protocolName, modelType, datamap, equipment, climateZone } = thermostat;
  const thermostat_protocol = findProtocol(protocolName);
  const thermostat_model = getThermostatModels().find(({ type }) => type === modelType);
  // Both profiles carry the protocol and the model, so without either there is nothing to offer
  // yet.
  if (!thermostat_protocol || !thermostat_model) return [];
  // The custom type keeps the generated profiles out of the group of standard ones.
  const common = {
    type: SystemProfileApiType.custom,
    thermostat_protocol,
    thermostat_model,
    equipment_models: equipment ?? [],
  };
  // The settings become JSON text because stored profiles keep theirs so, and prepareProfile
  // parses both alike.
  const current: ApplicableProfile = {
    ...common,
    id: CURRENT_PROFILE,
    name: ApplyProfileType.CurrentProfile,
    description: 'This is a current system profile',
    settings: JSON.stringify(datamap),
  };
  if (!climateZone) return [current];
  // The base is the thermostat's own datamap, so the zone can change keys it has but add none
  // except commissionStatus, which is set to 0. With humSP 40 and a zone of humSP 33 and dehumSP
  // 44, humSP becomes 33 and dehumSP stays out.
  const optimised = generateSystemProfile(ProfileTypes.ClimateOptimised, datamap, { settings: climateZone });
  return [
    current,
    {
      ...common,
      id: CLIMATE_PROFILE,
      name: `${ApplyProfileType.ClimateOptimized} (${climateZone.climate_zone})`,
      description: StringConstants.TesmorInstaller.ApplyProfile.ClimateProfileDesc,
      settings: JSON.stringify(optimised),
    },
  ];
}

const isDefault = ({ type }: { type: string }) => type === SystemProfileApiType.default;

/** The stored profiles that fit the equipment. With no standard one among them, all standard ones are offered too. */
function fittingProfiles(
  stored: readonly SystemProfile[],
  equipment: readonly FoundEquipment[] | null,
): SystemProfile[] {
  // A type without a match adds no prefix, so a lone outdoor unit asks nothing about indoor
  // models.
  const prefixes = ['Indoor', 'Outdoor'].flatMap((type) => findEquipmentModelByType(type, equipment) ?? []);
  // A profile must cover each prefix found, but may name further models. Without prefixes, every
  // stored profile passes.
  const fitting = stored.filter(({ equipment_models }) =>
    prefixes.every((prefix) => equipment_models.some((model) => model.prefix === prefix)),
  );
  // The standard profiles are added just when none of them fits, so none can appear twice.
  return fitting.some(isDefault) ? fitting : [...fitting, ...stored.filter(isDefault)];
}

/** What a thermostat is offered: its own settings first, then the standard profiles, then the others. */
export function offeredProfiles(
  generated: readonly ApplicableProfile[],
  stored: readonly SystemProfile[],
  equipment: readonly FoundEquipment[] | null,
): ApplicableProfile[] {
  const current = generated.filter(({ id }) => id === CURRENT_PROFILE);
  // Comes before the stored profiles are looked at, as without knowledge of the equipment their
  // fit cannot be judged.
  if (equipment === null) return current;
  const fitting = fittingProfiles(stored, equipment);
  return [
    ...current,
    ...fitting.filter(isDefault),
    ...generated.filter(({ id }) => id === CLIMATE_PROFILE),
    ...fitting.filter((profile) => !isDefault(profile)),
  ];
}

/**
 * Units found may lack an id or a prefix, which become empty strings here; other fields of the
 * unit are not copied.
 */
const asModel = ({ id = '', prefix = '', name, type }: FoundEquipment): ProfileEquipment => ({
  id,
  prefix,
  name,
  type,
});

/** A profile made ready for this thermostat, and the equipment that it is then for. */
export function prepareProfile(
  profile: ApplicableProfile,
  equipment: readonly FoundEquipment[] | null,
  currentProfileSettings: PartialDatamap,
): { settings: PartialDatamap; equipment_models: ProfileEquipment[] } {
  // Throws on text that is not JSON; the caller has to catch it.
  const settings: PartialDatamap = JSON.parse(profile.settings);
  // The model is spread first to keep its further fields, then asModel fills a missing id or
  // prefix.
  const ownModels = profile.equipment_models.map((model) => ({ ...model, ...asModel(model) }));
  // These were made from this thermostat's values already. Sent through the custom branch below,
  // they would lose the model and type of the real outdoor unit, which it removes as pretended
  // ones.
  if (profile.id === CURRENT_PROFILE || profile.id === CLIMATE_PROFILE) {
    return { settings, equipment_models: ownModels };
  }
  // Of several units of one type the last one counts. Null equipment or an unlisted name gives
  // undefined.
  const lastUnit = (type: string, kinds: readonly string[]) =>
    equipment?.filter((unit) => unit.type === type && kinds.includes(unit.name)).at(-1);
  const outdoor = lastUnit('Outdoor', outdoorEquipments);
  // An empty name matches no pretended unit, so nothing is removed from the settings then.
  const outdoorDevice = outdoor?.name ?? '';
  // A custom profile keeps its own equipment; the outdoor unit serves just to tell which pretended
  // keys to remove.
  if (!isDefault(profile)) {
    const options = { outdoorDevice, currentProfileSettings };
    return {
      settings: generateSystemProfile(ProfileTypes.Custom, settings, options),
      equipment_models: ownModels,
    };
  }
  const indoor = lastUnit('Indoor', indoorEquipments);
  // The family supplies the operating model by which the equipment settings are chosen.
  const family = findEquipmentModel(outdoor?.id);
  const units = [outdoor, indoor].filter((unit) => unit !== undefined);
  // A standard profile is turned over to the equipment found, outdoor before indoor, and keeps its
  // own models when neither was found.
  return {
    settings: generateSystemProfile(ProfileTypes.Default, settings, {
      outdoorDevice,
      operatingModel: family?.operating_model ?? '',
      brandName: getBrandName(),
      currentProfileSettings,
    }),
    equipment_models: units.length ? units.map(asModel) : ownModels,
  };
}
