import type { SystemProfileEditInput, SystemProfileInput } from '@/api/documents/schema.generated';
import { StringConstants } from '@/constants/strings';
import { showToast } from '@/utils/common';
import { SyncActions } from './offline/changes';
import { getSystemProfilesByName } from './offline/profileStore';
import type { SystemProfile } from './offline/tables';
import { getEquipmentModels } from './referenceLookups';

/** A profile's family, which names the reference data's family by its own id or by its model's. */
interface FamilyReference {
  id?: string;
  equipment_model?: { id: string };
}

/** A profile as it is saved: the stored fields and the ids by which the cloud knows its equipment. */
export type ProfileToSave = Pick<
  SystemProfile,
  'id' | 'name' | 'description' | 'settings' | 'thermostat_protocol_id' | 'equipment_models' | 'updated_at'
> &
  Partial<SystemProfile> & {
    thermostat_model_id?: string;
    equipment_model_ids?: string[];
  };

/** The ids of those families that the reference data hold; an empty list is refused with a toast when checked. */
export function getEquipmentModelIds(
  equipmentModels: readonly FamilyReference[] = [],
  check = true,
): string[] | undefined {
  if (equipmentModels.length === 0 && check) {
    showToast(StringConstants.Tools.SaveProfile.ProfileSaveError, 100);
    return undefined;
  }
  const known = new Set(getEquipmentModels().map(({ id }) => id));
  return equipmentModels
    .map(({ id, equipment_model }) => id ?? equipment_model?.id)
    .filter((id) => id !== undefined && known.has(id)) as string[];
}

const counter = / *\((\d+)\)$/;
const baseOf = (name: string): string => name.replace(counter, '').trim();

/** The name, with the next free number behind it when a profile other than that with the id bears it. */
export function renameDuplicateProfile(name: string, id?: string): string {
  const base = baseOf(name);
  const stored = getSystemProfilesByName(base);
  if (stored.some((profile) => profile.id === id && profile.name === name)) return name;
  const others = stored.filter((profile) => profile.id !== id && profile.action !== SyncActions.Delete);
  let next = 0;
  let highest = 0;
  for (const other of others) {
    if (baseOf(other.name) !== base) continue;
    const number = counter.exec(other.name)?.[1];
    if (number === undefined) {
      next += 1;
    } else {
      highest = Math.max(highest, Number(number));
      next = highest + 1;
    }
  }
  return next > 0 ? `${base} (${next})` : name;
}

/** What goes to the cloud or, `offline`, into the profile table when a profile is created or edited. */
export function getSystemProfileParams(
  profile: ProfileToSave,
  action: SyncActions,
  isSync: boolean,
  offline = false,
): SystemProfileInput | SystemProfileEditInput | Partial<SystemProfile> {
  const { id, description, settings, thermostat_protocol_id, equipment_models, updated_at } = profile;
  // A stored row with this id is the same profile, also when an edit ends in creating it.
  const name = isSync ? profile.name : renameDuplicateProfile(profile.name, id);
  const waiting = { sync_status: false, action, updated_at };

  if (action !== SyncActions.Add) {
    const edited = { id, name, description, settings };
    return offline && !isSync ? { ...edited, ...waiting } : edited;
  }
  const created = { id, name, description, settings, thermostat_protocol_id };
  if (isSync) {
    return {
      ...created,
      equipment_model_ids: getEquipmentModelIds(equipment_models),
      thermostat_model_id: profile.thermostat_model?.id,
    };
  }
  if (offline) {
    const { thermostat_protocol, thermostat_model } = profile;
    return {
      ...created,
      thermostat_protocol,
      thermostat_model,
      type: 'custom',
      equipment_models,
      ...waiting,
    };
  }
  const { equipment_model_ids, thermostat_model_id } = profile;
  return { ...created, equipment_model_ids, thermostat_model_id };
}
