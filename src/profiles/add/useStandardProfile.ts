import { useCallback, useEffect, useState } from 'react';
import { SystemProfileApiType } from '@/tools/local/protocols';
import { getSystemProfilesBasedOnProtocols } from '../offline/profileStore';
import { SyncStatus } from '../syncStatus';
import { useProfileSync } from '../useProfileSync';

const NEXT_TRY = 5_000;

const storedProfile = (protocolId: string) =>
  getSystemProfilesBasedOnProtocols(true, protocolId).data.find(
    ({ type }) => type === SystemProfileApiType.default,
  );

/**
 * The profile from which new ones of a protocol start. The cloud is asked only when the phone has none. An awaited
 * profile could not be fetched yet, and is as soon as there is internet; for an absent one the cloud has none either.
 */
export function useStandardProfile(protocolId: string) {
  const { isOnline, manager } = useProfileSync();
  const [isLoading, setLoading] = useState(false);
  const [lack, setLack] = useState<'awaited' | 'absent'>();

  const fetchProfile = useCallback(async () => {
    const status = isOnline ? await manager().refreshSystemProfiles() : SyncStatus.FailedSync;
    const fetched = storedProfile(protocolId);
    setLack(fetched ? undefined : status === SyncStatus.FailedSync ? 'awaited' : 'absent');
    return fetched;
  }, [protocolId, isOnline, manager]);

  const findStandardProfile = async () => {
    const stored = storedProfile(protocolId);
    if (stored) return stored;
    setLoading(true);
    const fetched = await fetchProfile();
    setLoading(false);
    return fetched;
  };

  const isAwaited = lack === 'awaited';
  useEffect(() => {
    if (!isAwaited || !isOnline) return;
    const timer = setInterval(() => void fetchProfile(), NEXT_TRY);
    return () => clearInterval(timer);
  }, [isAwaited, isOnline, fetchProfile]);

  return { isLoading, isAwaited, isAbsent: lack === 'absent', findStandardProfile };
}
