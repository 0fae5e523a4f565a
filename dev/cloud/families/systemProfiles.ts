/*
 * Keeps profiles of thermostat settings: default ones without an organization, which every user is
 * shown, and custom ones that belong to a single organization. The seed builds both kinds from the
 * protocols and equipment families, and the mutations then add, change or remove rows. Both writes
 * pass through check, and updates and deletions first through ownProfile. Rows store ids only; the
 * record fields turn them into protocol, model and equipment when a profile is read.
 */
import { type PartialDatamap, initialState, profileSettings } from '../../../src/datamap';
import { type Call, Refusal, family } from '../engine/family';
import { Table } from '../engine/table';
import { equipmentFamilies, protocols, thermostatModels } from '../fixtures/equipmentFamilies';
import { northwind } from '../fixtures/homes';
import { outdoorSettings, writableKeys } from '../fixtures/referenceTables';

export interface SystemProfile {
  id: string;
  /** Null for the profiles that the maker gives everyone. */
  organization_id: string | null;
  name: string;
  description: string | null;
  thermostat_protocol_id: string;
  thermostat_model_id: string | null;
  equipment_model_ids: string[];
  /**
   * A datamap as JSON text. On writing, check makes sure that it parses to an object but doesn't
   * look at the keys.
   */
  settings: string;
  type: 'default' | 'custom';
  updated_at: string;
}

declare module '../engine/family' {
  interface State {
    systemProfiles: Table<SystemProfile>;
  }
}

interface ProfileInput {
  /**
   * Chosen by the client, which is why createSystemProfile looks for an existing row with this id
   * before it adds one.
   */
  id: string;
  name: string;
  description?: string | null;
  thermostat_protocol_id: string;
  settings: string;
  equipment_model_ids?: (string | null)[] | null;
  thermostat_model_id?: string | null;
}

const usualSettings = profileSettings(initialState);
/**
 * Gives a complete set of settings, not just the changes: these overwrite the usual values key by
 * key, and an empty object leaves the usual ones as they are.
 */
const withSettings = (changes: PartialDatamap) => JSON.stringify({ ...usualSettings, ...changes });

/** What a protocol's editor starts from; the unitary one shows every setting of the equipment too. */
const defaultSettings: Record<string, string> = { Unitary: JSON.stringify(initialState) };

const homes = [
  'Bungalow',
  'Townhouse',
  'Loft',
  'Ranch house',
  'Duplex',
  'Two storeys',
  'Office',
  'Classroom',
];
const wishes = ['quiet nights', 'dry air', 'quick heat', 'low bills', 'pets at home', 'holiday home'];
const outdoorFamilies = equipmentFamilies.filter(({ type }) => type === 'Outdoor');
/**
 * The most custom profiles the seed can make. Eight homes and six wishes give 48 names, so 496 are
 * ten full rounds and 16 names of an eleventh.
 */
const CUSTOM_PROFILES = 496;

/**
 * Pads the number to twelve digits, so 7 ends in 000000000007. Default profiles count from 1 and
 * custom ones from 1000, which keeps their ids apart while there are fewer than 1000 protocols.
 */
const id = (number: number) => `00000000-0000-4000-8000-${String(number).padStart(12, '0')}`;

function* seededProfiles(startedAt: number): Generator<SystemProfile> {
  // One default profile for each protocol. Its null organization is what makes getSystemProfiles
  // show it to every user.
  for (const [index, protocol] of protocols.entries()) {
    yield {
      id: id(index + 1),
      organization_id: null,
      name: 'Standard',
      description: 'The settings that the maker recommends',
      thermostat_protocol_id: protocol.id,
      thermostat_model_id: thermostatModels[protocol.name === 'Unitary' ? 0 : 2]?.id ?? null,
      equipment_model_ids: [],
      settings: defaultSettings[protocol.name] ?? withSettings({}),
      type: 'default',
      updated_at: new Date(startedAt - 400 * 86_400_000).toISOString(),
    };
  }
  for (let index = 0; index < CUSTOM_PROFILES; index++) {
    // Steps of seven give neighbouring profiles different equipment and still reach every outdoor
    // family, unless their number is a multiple of seven.
    const outdoor = outdoorFamilies[(index * 7) % outdoorFamilies.length];
    const indoor = equipmentFamilies.find(
      (each) => each.type === 'Indoor' && each.thermostat_protocol_id === outdoor?.thermostat_protocol_id,
    );
    // An outdoor family without an indoor partner of the same protocol yields no profile, so its
    // number is left out and the ids may have gaps.
    if (!outdoor || !indoor) continue;
    // The home changes with each profile, the wish after 8 and the round after 48, so names don't
    // repeat. Index 50 gives home 2, wish 6 % 6 = 0 and round 2: "Loft, quiet nights 2".
    const home = homes[index % homes.length];
    const wish = wishes[Math.floor(index / homes.length) % wishes.length];
    const round = Math.floor(index / (homes.length * wishes.length)) + 1;
    // The two setpoints come after the outdoor settings and so win over them. They vary by index:
    // 7 gives a tempSPMax of 28 + 3 = 31 and a humSP of 35 + 10 = 45. Each profile is 20,000
    // seconds older than the one before, about five and a half hours.
    yield {
      id: id(1000 + index),
      organization_id: northwind,
      name: `${home}, ${wish}${round > 1 ? ` ${round}` : ''}`,
      description: `${outdoor.title} with ${indoor.title.toLowerCase()}`,
      thermostat_protocol_id: outdoor.thermostat_protocol_id,
      thermostat_model_id: thermostatModels[outdoor.name === 'Heat Pump' ? 0 : 1]?.id ?? null,
      equipment_model_ids: [indoor.id, outdoor.id],
      settings: withSettings({
        ...(outdoor.thermostat_protocol_id === 'protocol-unitary' && outdoorSettings(outdoor)),
        tempSPMax: 28 + (index % 4),
        humSP: 35 + (index % 5) * 5,
      }),
      type: 'custom',
      updated_at: new Date(startedAt - index * 20_000_000).toISOString(),
    };
  }
}

/**
 * A missing profile and one of another organization get the same refusal, so the answer doesn't
 * tell which it was. Default profiles have a null organization and are therefore refused to a user
 * who belongs to one.
 */
function ownProfile({ state, user }: Call, profileId: string): SystemProfile {
  const profile = state.systemProfiles.get(profileId);
  if (!profile || profile.organization_id !== user.organization_id) {
    throw new Refusal('System profile does not exist');
  }
  return profile;
}

/** A name without letters and settings that are no datamap would trouble whoever opens the profile next. */
function check({ name, settings }: Partial<ProfileInput>) {
  // Undefined fields are passed over, while a name of nothing but spaces is refused.
  if (name !== undefined && name.trim() === '') throw new Refusal('System profile name is required');
  if (settings !== undefined && !isDatamap(settings))
    throw new Refusal('System profile settings are not valid');
}

/**
 * typeof says "object" for null and for arrays too, so both are ruled out separately: "{}" passes,
 * "[]", "null" and "5" don't. Text that JSON.parse can't read counts as a no, not as an error.
 */
function isDatamap(text: string): boolean {
  try {
    const settings: unknown = JSON.parse(text);
    return typeof settings === 'object' && settings !== null && !Array.isArray(settings);
  } catch {
    return false;
  }
}

export default family({
  exceptions: { getSystemProfiles: 'everyone', getWritableKeys: 'everyone' },

  tables: () => ({ systemProfiles: new Table() }),

  seed: ({ startedAt, systemProfiles }) => {
    for (const profile of seededProfiles(startedAt)) systemProfiles.add(profile);
  },

  queries: {
    // A request without a protocol gets the profiles of all protocols, still limited to the user's
    // organization and the default ones.
    getSystemProfiles: ({ thermostat_protocol_id }: { thermostat_protocol_id?: string }, { state, user }) =>
      state.systemProfiles
        .all()
        .filter(
          (profile) =>
            (!profile.organization_id || profile.organization_id === user.organization_id) &&
            (!thermostat_protocol_id || profile.thermostat_protocol_id === thermostat_protocol_id),
        ),
    getWritableKeys: () => writableKeys,
  },

  mutations: {
    createSystemProfile: ({ system_profile: input }: { system_profile: ProfileInput }, { state, user }) => {
      check(input);
      if (state.systemProfiles.get(input.id)) throw new Refusal('SystemProfiles.PRIMARY must be unique');
      // Order matters in this object: the nulls stand before the input and give way to it, while
      // organization, type and time stand after it, so the input can't set them.
      return state.systemProfiles.add({
        description: null,
        thermostat_model_id: null,
        ...input,
        equipment_model_ids: (input.equipment_model_ids ?? []).filter((each) => each !== null),
        organization_id: user.organization_id,
        type: 'custom',
        updated_at: new Date().toISOString(),
      });
    },
    updateSystemProfile: ({ system_profile: input }: { system_profile: ProfileInput }, call) => {
      ownProfile(call, input.id);
      check(input);
      // A list that is null or missing reaches update as undefined, and nulls inside a list are
      // taken out.
      return call.state.systemProfiles.update(input.id, {
        ...input,
        equipment_model_ids: input.equipment_model_ids?.filter((each) => each !== null),
        updated_at: new Date().toISOString(),
      });
    },
    deleteSystemProfile: ({ id: profileId }: { id: string }, call) => {
      // Kept for the answer, since the table no longer has the row after the removal.
      const profile = ownProfile(call, profileId);
      call.state.systemProfiles.remove(profileId);
      return profile;
    },
  },

  records: {
    SystemProfile: {
      thermostat_protocol: ({ thermostat_protocol_id }: SystemProfile) =>
        protocols.find((each) => each.id === thermostat_protocol_id),
      thermostat_model: ({ thermostat_model_id }: SystemProfile) =>
        thermostatModels.find((each) => each.id === thermostat_model_id),
      // An id that no family has is dropped from the list, whereas the two fields above give
      // undefined for an unknown id.
      equipment_models: ({ equipment_model_ids }: SystemProfile) =>
        equipment_model_ids.flatMap((each) => familyById.get(each) ?? []),
    },
  },
});

/**
 * The field above reads this map when it is called, not when it is defined, so the map may stand
 * below it. A call while the module is still loading would throw.
 */
const familyById = new Map(equipmentFamilies.map((each) => [each.id, each]));
