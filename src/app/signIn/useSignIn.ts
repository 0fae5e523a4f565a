import { useCallback, useEffect, useState } from 'react';
import { AuthService } from '@/api/auth';
import { setLoggedInUser } from '@/api/services/actions';
import { StringConstants } from '@/constants/strings';
import { feedback } from '@/platform/feedback';
import { Cache } from '@/platform/graphql';
import type { Credentials } from '@/platform/identity';
import { useAppDispatch } from '@/store';
import { showToast } from '@/utils/common';
import {
  LoginSyncManager,
  getEquipmentModelsWithoutOrg,
  getSystemProfilesWithoutOrg,
} from '../synchronisation';
import { prepareOfflineDB } from '@/profiles/offline/database';
import { SyncStatus } from '@/profiles/syncStatus';

const SIGNING_IN = 'Signing in...';
const SYNCING = 'Syncing data...';

/** Without an organisation the reference data come with the API key; both requests must have worked. */
async function synchroniseWithoutOrganisation(): Promise<boolean> {
  const results = await Promise.allSettled([getSystemProfilesWithoutOrg(), getEquipmentModelsWithoutOrg()]);
  return results.every((result) => result.status === 'fulfilled' && result.value === SyncStatus.SuccessSync);
}

/** The road from credentials to the signed-in user: preference, offline data, and only then the store. */
export function useSignIn() {
  const dispatch = useAppDispatch();
  const [loading, setLoading] = useState(true);
  const [loaderText, setLoaderText] = useState(SIGNING_IN);

  const enter = useCallback(
    async (credentials: Credentials) => {
      const { accessToken, idToken } = credentials;
      if (!accessToken || !idToken) return;
      Cache.setItem('federatedInfo', { token: idToken });
      const claims = AuthService.parseJwt(idToken);
      const userPreference = await AuthService.getUserPreference();
      setLoaderText(SYNCING);
      const synchronised = userPreference?.isvalid
        ? (await new LoginSyncManager(idToken, userPreference).handleSync()) === SyncStatus.SuccessSync
        : await synchroniseWithoutOrganisation();
      if (!synchronised) {
        showToast(StringConstants.Errors.InternetError);
        return;
      }
      dispatch(setLoggedInUser({ userPreference, ...credentials, ...claims }));
      await AuthService.updateUserName().catch(() => console.log('The user name was not updated'));
    },
    [dispatch],
  );

  const signIn = useCallback(
    async (stored?: Credentials) => {
      setLoading(true);
      try {
        const credentials = stored ?? (await AuthService.loginWithAuth0());
        if (!credentials) return;
        if (!stored) await AuthService.storeCredentials(credentials);
        await enter(credentials);
      } catch (failure) {
        const [problem] = (failure as { errors?: { message?: string }[] }).errors ?? [];
        if (problem) feedback.alert(problem.message || 'Something went wrong');
      } finally {
        setLoading(false);
      }
    },
    [enter],
  );

  useEffect(() => {
    // Loads while the user signs in; the synchronisation waits for it, and asks again if this failed.
    void prepareOfflineDB().catch(() => undefined);
    void (async () => {
      const credentials = await AuthService.checkForLoginCredentails();
      if (credentials?.idToken) await signIn(credentials);
      else setLoading(false);
    })();
  }, [signIn]);

  return { loading, loaderText, signIn };
}
