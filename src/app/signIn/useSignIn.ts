import { useCallback, useEffect, useRef, useState } from 'react';
import { AuthService } from '@/api/auth';
import { StringConstants } from '@/constants/strings';
import { feedback } from '@/platform/feedback';
import { Cache } from '@/platform/graphql';
import type { Credentials } from '@/platform/identity';
import { bringOfflineDataBy } from '@/profiles/offline/arrival';
import { prepareOfflineDB } from '@/profiles/offline/database';
import { SyncStatus } from '@/profiles/offline/syncStatus';
import { useAppDispatch } from '@/store';
import { setLoggedInUser } from '@/store/user';
import { showToast } from '@/utils/common';
import { HEAD_START, startFetchingQuietly } from '@/utils/fetchQuietly';
import {
  LoginSyncManager,
  getEquipmentModelsWithoutOrg,
  getSystemProfilesWithoutOrg,
} from '../synchronisation';

const { Errors, Loader } = StringConstants;

/** Without an organisation the reference data come with the API key; both requests must have worked. */
async function synchroniseWithoutOrganisation(): Promise<boolean> {
  bringOfflineDataBy(prepareOfflineDB);
  const results = await Promise.allSettled([getSystemProfilesWithoutOrg(), getEquipmentModelsWithoutOrg()]);
  return results.every((result) => result.status === 'fulfilled' && result.value === SyncStatus.SuccessSync);
}

/**
 * The road from credentials to the signed-in user: preference, offline data, and only then the store. `onEnter` is called
 * ahead of it, and must stay the same.
 */
export function useSignIn(onEnter?: () => void) {
  const dispatch = useAppDispatch();
  const [loading, setLoading] = useState(true);
  const [loaderText, setLoaderText] = useState<string>(Loader.SigningIn);
  const underWay = useRef<AbortController>(undefined);

  const finish = useCallback(() => {
    underWay.current = undefined;
    setLoading(false);
  }, []);

  const enter = useCallback(
    async (credentials: Credentials, { signal }: AbortController) => {
      const { accessToken, idToken, refreshToken } = credentials;
      if (!accessToken || !idToken) return;
      onEnter?.();
      Cache.setItem('federatedInfo', { token: idToken, refreshToken });
      const claims = AuthService.parseJwt(idToken);
      const userPreference = await AuthService.getUserPreference();
      if (signal.aborted) return;
      setLoaderText(Loader.Syncing);
      const synchronised = userPreference?.isvalid
        ? (await new LoginSyncManager(idToken, userPreference).handleSync()) === SyncStatus.SuccessSync
        : await synchroniseWithoutOrganisation();
      // The cloud may have refused the token meanwhile, which signs out.
      if (signal.aborted || !Cache.isOfSignIn(idToken)) return;
      if (!synchronised) {
        showToast(Errors.InternetError);
        return;
      }
      dispatch(setLoggedInUser({ userPreference, ...credentials, ...claims }));
      setTimeout(startFetchingQuietly, HEAD_START);
      await AuthService.updateUserName().catch(() => console.log('The user name was not updated'));
    },
    [dispatch, onEnter],
  );

  /** Runs one sign-in at a time: a second press while one is under way changes nothing. */
  const signIn = useCallback(
    async (findCredentials: (signal: AbortSignal) => Promise<Credentials | undefined>) => {
      if (underWay.current) return;
      const attempt = (underWay.current = new AbortController());
      setLoading(true);
      try {
        const credentials = await findCredentials(attempt.signal);
        if (credentials && !attempt.signal.aborted) await enter(credentials, attempt);
      } catch (failure) {
        if (attempt.signal.aborted) return;
        const [problem] = (failure as { errors?: { message?: string }[] }).errors ?? [];
        if (problem) feedback.alert(problem.message || Errors.SomethingWentWrong);
      } finally {
        if (underWay.current === attempt) finish();
      }
    },
    [enter, finish],
  );

  /** Back to the card, whoever was still to answer: what comes late is ignored. */
  const leave = useCallback(() => {
    underWay.current?.abort();
    finish();
  }, [finish]);

  useEffect(() => {
    void signIn(AuthService.checkForLoginCredentails);
  }, [signIn]);

  return { loading, loaderText, signIn: () => signIn(logIn), leave };
}

/** The provider's login, kept for the next start. */
async function logIn(signal: AbortSignal): Promise<Credentials | undefined> {
  const credentials = await AuthService.loginWithAuth0(signal);
  if (credentials && !signal.aborted) await AuthService.storeCredentials(credentials);
  return credentials;
}
