import type { NavigationContainerRefWithCurrent, ParamListBase } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { failureMessage } from '@/components/common/waiting/failureMessage';
import { StringConstants } from '@/constants/strings';
import { GraphqlFailure, losesAnswer } from '@/platform/graphql';
import { openPastSheets } from '@/platform/openSheets';
import type { NoticeData } from '@/platform/push';
import { showToast } from '@/utils/common';
import type { OpenScreens } from './noticeRoutes';

const { Errors } = StringConstants;

type Navigation = NavigationContainerRefWithCurrent<ParamListBase>;

interface Notice {
  data: NoticeData;
  /** Whom it was sent to. */
  email: string;
  openedAt: number;
}

/** How long a notice waits for a sign-in before it would only disturb. */
const LIFETIME = 5 * 60_000;
/** A phone that a notice wakes finds its network a moment later. */
const PATIENCE = 20_000;
const PAUSE = 1_000;

async function readPatiently(data: NoticeData, isWanted: () => boolean): Promise<OpenScreens> {
  const end = Date.now() + PATIENCE;
  for (;;) {
    try {
      // The first screen of the app does without the code of all that a notice can open.
      const { readNotice } = await import('./noticeRoutes').catch(() => {
        throw new GraphqlFailure([{ message: Errors.NetworkRequestFailed }]);
      });
      return await readNotice(data);
    } catch (failure) {
      if (!losesAnswer(failure) || !isWanted() || Date.now() > end) throw failure;
      await new Promise((resolve) => setTimeout(resolve, PAUSE));
    }
  }
}

/** Holds an opened notice until its user's tabs are there, and routes it once. A newer notice takes its place. */
export function useNoticeRouting(signedInAs: string | undefined) {
  const [notice, setNotice] = useState<Notice>();
  const [navigation, setNavigation] = useState<Navigation>();

  // The tabs of the next sign-in report anew.
  if (signedInAs === undefined && navigation) setNavigation(undefined);

  useEffect(() => {
    if (!notice || !navigation?.isReady()) return;
    let isOver = false;
    const finish = () => setNotice((newest) => (newest === notice ? undefined : newest));
    if (notice.email !== signedInAs || Date.now() > notice.openedAt + LIFETIME) return finish();
    readPatiently(notice.data, () => !isOver).then(
      (openScreens) => {
        if (isOver) return;
        finish();
        // A sign-out takes the sheets away too, and the tabs with them.
        openPastSheets(() => navigation.isReady() && openScreens(navigation));
      },
      (failure: unknown) => {
        if (isOver) return;
        showToast(losesAnswer(failure) ? Errors.InternetError : failureMessage(failure), 0, 'long');
        finish();
      },
    );
    return () => {
      isOver = true;
    };
  }, [notice, navigation, signedInAs]);

  return {
    openNotice: useCallback(
      (data: NoticeData, email: string) => setNotice({ data, email, openedAt: Date.now() }),
      [],
    ),
    navigationStackReady: useCallback((reference: Navigation) => setNavigation(reference), []),
  };
}
