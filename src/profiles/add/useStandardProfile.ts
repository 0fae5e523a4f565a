import { useCallback, useEffect, useState } from 'react';
import { bringProfileSources, hasProfileSources } from '../generation/sources';
import { getStandardProfile } from '../offline/profileStore';
import { SyncStatus } from '../offline/syncStatus';
import { useProfileSync } from '../useProfileSync';

const NEXT_TRY = 5_000;

/**
 * The profile from which new ones of a protocol start, once the phone holds all that they are made from. The cloud is
 * asked only for what is missing. Awaited data could not be fetched yet, and are as soon as there is internet; for an
 * absent profile the cloud has none either.
 */
export function useStandardProfile(protocolId: string, isGenerated: boolean) {
  const { isOnline, manager } = useProfileSync();
  const [isLoading, setLoading] = useState(false);
  const [lack, setLack] = useState<'awaited' | 'absent'>();

  const fetchMissing = useCallback(async () => {
    const bringProfile = async () => {
      if (getStandardProfile(protocolId)) return true;
      return isOnline && (await manager().refreshSystemProfiles()) === SyncStatus.SuccessSync;
    };
    const isComplete = (
      await Promise.all([bringProfile(), isGenerated ? bringProfileSources(isOnline) : true])
    ).every(Boolean);
    const profile = getStandardProfile(protocolId);
    setLack(!isComplete ? 'awaited' : profile ? undefined : 'absent');
    return isComplete ? profile : undefined;
  }, [protocolId, isGenerated, isOnline, manager]);

  const findStandardProfile = async () => {
    const stored = getStandardProfile(protocolId);
    if (stored && (!isGenerated || hasProfileSources())) return stored;
    setLoading(true);
    const profile = await fetchMissing();
    setLoading(false);
    return profile;
  };

  const isAwaited = lack === 'awaited';
  useEffect(() => {
    if (!isAwaited || !isOnline) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isOver = false;
    const tryLater = () => {
      timer = setTimeout(() => void fetchMissing().then(() => isOver || tryLater()), NEXT_TRY);
    };
    tryLater();
    return () => {
      isOver = true;
      clearTimeout(timer);
    };
  }, [isAwaited, isOnline, fetchMissing]);

  return { isLoading, isAwaited, isAbsent: lack === 'absent', findStandardProfile };
}
