import { useState } from 'react';
import { SystemProfileApiType } from '@/tools/local/protocols';
import { getSystemProfilesBasedOnProtocols } from '../offline/profileStore';
import { useProfileSync } from '../useProfileSync';

/** The profile from which new ones of a protocol start. The cloud is asked only when the phone has none. */
export function useStandardProfile() {
  const { isOnline, manager } = useProfileSync();
  const [isLoading, setLoading] = useState(false);

  const findStandardProfile = async (protocolId: string) => {
    const find = () =>
      getSystemProfilesBasedOnProtocols(true, protocolId).data.find(
        ({ type }) => type === SystemProfileApiType.default,
      );
    const stored = find();
    if (stored || !isOnline) return stored;
    setLoading(true);
    await manager().refreshSystemProfiles();
    setLoading(false);
    return find();
  };

  return { isLoading, findStandardProfile };
}
