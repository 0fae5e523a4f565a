import type { NavigationContainerRefWithCurrent, ParamListBase } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { openPastSheets } from '@/components/common/openSheets';
import { useNetworkState } from '@/platform/network';
import type { NoticeData } from '@/platform/push';
import { readNotice } from './noticeRoutes';

type Navigation = NavigationContainerRefWithCurrent<ParamListBase>;

/** Holds an opened notice until the tabs and a network are there, and routes it once. A newer notice takes its place. */
export function useNoticeRouting(signedIn: boolean) {
  const [notice, setNotice] = useState<NoticeData | null>(null);
  const [navigation, setNavigation] = useState<Navigation | null>(null);
  const routed = useRef<NoticeData | null>(null);
  const isOffline = useNetworkState().isConnected === false;

  // The tabs of the next sign-in report anew.
  if (!signedIn && navigation) setNavigation(null);

  useEffect(() => {
    if (isOffline || !notice || notice === routed.current || !navigation?.isReady()) return;
    let overtaken = false;
    readNotice(notice)
      .then((openScreens) => {
        if (overtaken) return;
        openPastSheets(() => {
          if (overtaken) return;
          routed.current = notice;
          openScreens(navigation);
        });
      })
      .catch(() => console.log('The notice could not be opened'));
    return () => {
      overtaken = true;
    };
  }, [notice, navigation, isOffline]);

  return {
    openNotice: useCallback((opened: NoticeData) => setNotice(opened), []),
    navigationStackReady: useCallback((reference: Navigation) => setNavigation(reference), []),
  };
}
