import { useCallback, useEffect, useState } from 'react';
import { getApplicationUpdateVisible } from '@/api/documents';
import { WHATSNEW_DISPLAY_TIMEOUT } from '@/constants/timeouts';
import { device } from '@/platform/device';
import { useGraphqlQuery } from '@/platform/graphql';
import { useAppSelector } from '@/store';

/** Whether the cloud wants this user to see the slides now; once dismissed, not again on this screen. */
export function useWhatsNewDue() {
  const userId = useAppSelector(({ user }) => user.userPreference?.user_id);
  const [due, setDue] = useState(false);
  const { data } = useGraphqlQuery(
    getApplicationUpdateVisible,
    { user_id: userId ?? '', device_type: device.platform() },
    { skip: !userId },
  );
  const wanted = data?.getApplicationUpdateVisible?.display_whatsnew === true;

  useEffect(() => {
    if (!wanted) return;
    const timer = setTimeout(() => setDue(true), WHATSNEW_DISPLAY_TIMEOUT);
    return () => clearTimeout(timer);
  }, [wanted]);

  return { due, dismiss: useCallback(() => setDue(false), []) };
}
