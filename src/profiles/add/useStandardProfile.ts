import { useCallback, useEffect, useState } from 'react';
import { SystemProfileApiType } from '@/tools/local/protocols';
import { getSystemProfilesBasedOnProtocols } from '../offline/profileStore';
import { useProfileSync } from '../useProfileSync';

/** The profile from which new ones of a protocol start. The cloud is asked only when the phone has none. */
export function useStandardProfile(protocolId: string) {
  const { isOnline, manager } = useProfileSync();
  const [isLoading, setLoading] = useState(false);
  /** The phone has never had the profiles, and was asked for them without internet. */
  const [isAwaited, setAwaited] = useState(false);

  const findStandardProfile = useCallback(async () => {
    const find = () =>
      getSystemProfilesBasedOnProtocols(true, protocolId).data.find(
        ({ type }) => type === SystemProfileApiType.default,
      );
    const stored = find();
    if (stored) return stored;
    if (!isOnline) {
      setAwaited(true);
      return undefined;
    }
    setLoading(true);
    await manager().refreshSystemProfiles();
    setLoading(false);
    return find();
  }, [protocolId, isOnline, manager]);

  useEffect(() => {
    if (isAwaited && isOnline) void findStandardProfile().then(() => setAwaited(false));
  }, [isAwaited, isOnline, findStandardProfile]);

  return { isLoading, isOnline, isAwaited, findStandardProfile, stopAwaiting: () => setAwaited(false) };
}
