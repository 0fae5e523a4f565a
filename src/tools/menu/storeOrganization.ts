import { UserPreferenceService } from '@/api/services/userPreferences';
import { Cache } from '@/platform/graphql';
import { AppStore } from '@/store';
import { setOrganization, setOrganizationCommunication, setUserInOrg } from '@/store/organization';

/**
 * Keeps the dealer's own records for the settings that a thermostat shows its owner: on the thermostat's network they
 * are out of reach. What can't be read stays as it was. Completes with whether both were read.
 */
export async function storeOrganization(isUserInOrg: boolean): Promise<boolean> {
  const { dispatch } = AppStore;
  dispatch(setUserInOrg(isUserInOrg));
  const { token } = Cache.getItem('federatedInfo');
  const [organization, communication] = await Promise.allSettled([
    UserPreferenceService.getOrganizationInfo(),
    UserPreferenceService.getOrganizationCommunicationInfo(),
  ]);
  if (!Cache.isOfSignIn(token)) return false;
  const record = organization.status === 'fulfilled' && organization.value.data?.getOrganization;
  if (record) dispatch(setOrganization(record));
  const info = communication.status === 'fulfilled' ? communication.value.data : null;
  if (info) dispatch(setOrganizationCommunication(info.getOrganizationCommunicationInfo));
  return Boolean(record && info);
}
