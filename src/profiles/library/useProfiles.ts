import { useCallback, useRef, useState } from 'react';
import { useDrawnFocusEffect } from '@/components/common/reading/useDrawnFocusEffect';
import { StringConstants } from '@/constants/strings';
import type { ProtocolOption } from '@/routes/profiles';
import { ThermostatProtocolTypes } from '@/tools/local/protocols';
import { showToast } from '@/utils/common';
import { getSystemProfilesBasedOnProtocols, hasOwnProfiles } from '../offline/profileStore';
import { SyncStatus } from '../offline/syncStatus';
import type { SystemProfile } from '../offline/tables';
import { SystemProfilesSyncManager } from '../SystemProfilesSyncManager';
import { useProfileSync } from '../useProfileSync';

const { ProfileDeleteError, ProfileDeletionSuccessText } = StringConstants.Tools.DeleteProfile;

interface Profiles {
  loaded: readonly SystemProfile[];
  state: 'loading' | 'loaded' | 'failed';
}

/** The profiles of one protocol: those on the phone at once, and the cloud's as soon as they are here. */
export function useProfiles({ id, original_name }: ProtocolOption) {
  const { isOnline, isKnown, manager } = useProfileSync();
  const [{ loaded, state }, setProfiles] = useState<Profiles>({ loaded: [], state: 'loading' });
  const newest = useRef(0);

  const load = useCallback(async () => {
    const request = ++newest.current;
    const withStandard = original_name === ThermostatProtocolTypes.R33;
    const show = (isSettled: boolean, isCurrent = false) => {
      const { data, status } = getSystemProfilesBasedOnProtocols(withStandard, id);
      // A phone that never had the cloud's profiles can't tell that there are none.
      const isKnown = status === SyncStatus.SuccessSync && (isCurrent || data.length > 0 || hasOwnProfiles());
      setProfiles({ loaded: data, state: !isSettled ? 'loading' : isKnown ? 'loaded' : 'failed' });
    };
    show(!isOnline);
    if (!isOnline) return;
    const isCurrent = await manager()
      .bringUpToDate()
      .catch(() => false);
    // Another protocol may have been chosen meanwhile.
    if (request === newest.current) show(true, isCurrent);
  }, [id, original_name, isOnline, manager]);

  useDrawnFocusEffect(
    useCallback(() => {
      if (isKnown) void load();
    }, [isKnown, load]),
  );

  const remove = async (profile: SystemProfile) => {
    const status = await new SystemProfilesSyncManager()
      .deleteSystemProfiles(profile.id)
      .catch(() => SyncStatus.FailedSync);
    showToast(status === SyncStatus.SuccessSync ? ProfileDeletionSuccessText : ProfileDeleteError);
    // The phone has marked it; this sends the deletion.
    await load();
  };

  return { loaded, state, load, remove };
}

/** Finds a profile by its name, its description or its first two families, whatever the case of the letters. */
export function matches({ name, description, equipment_models }: SystemProfile, search: string): boolean {
  const families = equipment_models.slice(0, 2).map(({ prefix }) => prefix);
  return [name, description, ...families].some((text) => text?.toLowerCase().includes(search.toLowerCase()));
}
