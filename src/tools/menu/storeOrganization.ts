import { getOrgInfo, getOrganizationCommunicationInfo } from '@/api/documents';
import { GraphqlExecutor } from '@/api/executor';
import { AppStore } from '@/store';
import { setOrganization, setOrganizationCommunication, setUserInOrg } from '@/store/organization';

/** Keeps the dealer's own records for the settings that a thermostat shows its owner. Without a network the old ones stay. */
export async function storeOrganization(isUserInOrg: boolean): Promise<void> {
  const [organization, communication] = await Promise.all([
    GraphqlExecutor.execute(getOrgInfo, {}, { keepErrors: true }),
    GraphqlExecutor.execute(getOrganizationCommunicationInfo, {}, { keepErrors: true }),
  ]);
  const { dispatch } = AppStore;
  if (!organization.errors?.length && organization.data?.getOrganization) {
    dispatch(setOrganization(organization.data.getOrganization));
  }
  const info = communication.data?.getOrganizationCommunicationInfo;
  if (!communication.errors?.length && info) dispatch(setOrganizationCommunication(info));
  dispatch(setUserInOrg(isUserInOrg));
}
