import {
  getSystemProfilesBasedOnEquipmentFamily,
  getThermostatProtocolId,
} from '@/profiles/offline/profileStore';
import type { ProfileUploadParams } from '@/routes/profiles';
import { removeDuplicatesById, renameDuplicateProfileNames } from '@/utils/records';
import { ThermostatProtocolTypes } from '../../local/protocols';

/** The profiles for the chosen families, the newest first. No two bear the same name. */
export async function offeredProfiles({
  outdoorFamilyId,
  indoorFamilyId,
}: Pick<ProfileUploadParams, 'outdoorFamilyId' | 'indoorFamilyId'>) {
  const protocolId = getThermostatProtocolId(ThermostatProtocolTypes.R33);
  if (protocolId === undefined) return [];
  const found = await getSystemProfilesBasedOnEquipmentFamily(protocolId, outdoorFamilyId, indoorFamilyId);
  const own = removeDuplicatesById(found).map((profile) => ({ ...profile }));
  return renameDuplicateProfileNames(own).sort((one, other) =>
    other.updated_at.localeCompare(one.updated_at),
  );
}

export type OfferedProfile = Awaited<ReturnType<typeof offeredProfiles>>[number];
