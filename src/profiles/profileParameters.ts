import type { SystemProfileInput } from '@/api/documents/schema.generated';
import { StringConstants } from '@/constants/strings';
import { showToast } from '@/utils/common';
import { SyncActions } from './offline/changes';
import { getSystemProfilesByName } from './offline/profileStore';
import { getEquipmentModels } from './offline/referenceLookups';
import type { SystemProfile } from './offline/tables';

/** A profile's family, which names the reference data's family by its own id or by its model's. */
interface FamilyReference {
  id?: string;
  equipment_model?: { id: string };
}

/** A profile as it is saved. */
export type ProfileToSave = Pick<
  SystemProfile,
  'id' | 'name' | 'description' | 'settings' | 'thermostat_protocol_id' | 'equipment_models' | 'updated_at'
> &
  Partial<SystemProfile>;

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

/** What the cloud gets of a stored profile that is new to it. */
export const newProfileInput = (profile: SystemProfile): SystemProfileInput => ({
  ...editedProfileInput(profile),
  thermostat_protocol_id: profile.thermostat_protocol_id,
  equipment_model_ids: getEquipmentModelIds(profile.equipment_models),
  thermostat_model_id: profile.thermostat_model?.id,
});

/** What the cloud gets of a stored profile that it has. */
export const editedProfileInput = ({ id, name, description, settings }: SystemProfile) => ({
  id,
  name,
  description,
  settings,
});

/** What is stored of an edited profile until the cloud has taken it. */
export const editedRow = ({ id, name, description, settings, updated_at }: ProfileToSave) => ({
  id,
  name: renameDuplicateProfile(name, id),
  description,
  settings,
  updated_at,
  sync_status: false,
  action: SyncActions.Edit,
});

/** What is stored of a new profile until the cloud has taken it. */
export const newRow = (profile: ProfileToSave) => ({
  ...editedRow(profile),
  thermostat_protocol_id: profile.thermostat_protocol_id,
  thermostat_protocol: profile.thermostat_protocol,
  thermostat_model: profile.thermostat_model,
  equipment_models: profile.equipment_models,
  type: 'custom',
  action: SyncActions.Add,
});
