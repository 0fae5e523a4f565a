import { useCallback, useEffect, useRef, useState } from 'react';
import { AuthService } from '@/api/auth';
import { setLoggedInUser } from '@/api/services/actions';
import { StringConstants } from '@/constants/strings';
import { feedback } from '@/platform/feedback';
import { Cache } from '@/platform/graphql';
import type { Credentials } from '@/platform/identity';
import { prepareOfflineDB } from '@/profiles/offline/database';
import { SyncStatus } from '@/profiles/syncStatus';
import { useAppDispatch } from '@/store';
import { showToast } from '@/utils/common';
import {
  LoginSyncManager,
  getEquipmentModelsWithoutOrg,
  getSystemProfilesWithoutOrg,
} from '../synchronisation';

const { Errors, Loader } = StringConstants;

/** Without an organisation the reference data come with the API key; both requests must have worked. */
async function synchroniseWithoutOrganisation(): Promise<boolean> {
  const results = await Promise.allSettled([getSystemProfilesWithoutOrg(), getEquipmentModelsWithoutOrg()]);
  return results.every((result) => result.status === 'fulfilled' && result.value === SyncStatus.SuccessSync);
}

/** The road from credentials to the signed-in user: preference, offline data, and only then the store. */
export function useSignIn() {
  const dispatch = useAppDispatch();
  const [loading, setLoading] = useState(true);
  const [loaderText, setLoaderText] = useState<string>(Loader.SigningIn);
  const isUnderWay = useRef(false);

  const enter = useCallback(
    async (credentials: Credentials) => {
      const { accessToken, idToken, refreshToken } = credentials;
      if (!accessToken || !idToken) return;
      Cache.setItem('federatedInfo', { token: idToken, refreshToken });
      const claims = AuthService.parseJwt(idToken);
      const userPreference = await AuthService.getUserPreference();
      setLoaderText(Loader.Syncing);
      const synchronised = userPreference?.isvalid
        ? (await new LoginSyncManager(idToken, userPreference).handleSync()) === SyncStatus.SuccessSync
        : await synchroniseWithoutOrganisation();
      // The cloud may have refused the token meanwhile, which signs out.
      if (!Cache.isOfSignIn(idToken)) return;
      if (!synchronised) {
        showToast(Errors.InternetError);
        return;
      }
      dispatch(setLoggedInUser({ userPreference, ...credentials, ...claims }));
      await AuthService.updateUserName().catch(() => console.log('The user name was not updated'));
    },
    [dispatch],
  );

  /** Runs one sign-in at a time: a second press while one is under way changes nothing. */
  const signIn = useCallback(
    async (findCredentials: () => Promise<Credentials | undefined>) => {
      if (isUnderWay.current) return;
      isUnderWay.current = true;
      setLoading(true);
      try {
        const credentials = await findCredentials();
        if (credentials) await enter(credentials);
      } catch (failure) {
        const [problem] = (failure as { errors?: { message?: string }[] }).errors ?? [];
        if (problem) feedback.alert(problem.message || Errors.SomethingWentWrong);
      } finally {
        isUnderWay.current = false;
        setLoading(false);
      }
    },
    [enter],
  );

  useEffect(() => {
    // Loads while the user signs in; the synchronisation waits for it, and asks again if this failed.
    void prepareOfflineDB().catch(() => undefined);
    void signIn(AuthService.checkForLoginCredentails);
  }, [signIn]);

  return { loading, loaderText, signIn: () => signIn(logIn) };
}

/** The provider's login, kept for the next start. */
async function logIn(): Promise<Credentials | undefined> {
  const credentials = await AuthService.loginWithAuth0();
  if (credentials) await AuthService.storeCredentials(credentials);
  return credentials;
}
