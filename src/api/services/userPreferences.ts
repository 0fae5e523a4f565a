import {
  getDashboardWidgets,
  getOrganizationCommunicationInfo,
  getOrgInfo,
  getUserDashboardPreference,
  updateDashboardPreference,
} from '@/api/documents';
import { GraphqlExecutor } from '@/api/executor';
import { StringConstants } from '@/constants/strings';
import type { GraphqlAnswer } from '@/platform/graphql';
import { present } from './answers';

const { Failed } = StringConstants.ResponseStatus;

async function dataOf<Result>(request: Promise<GraphqlAnswer<Result>>): Promise<NonNullable<Result>> {
  return present((await request).data, Failed);
}

/** Completes with the whole answer; whatever went wrong fails with one text. */
const whole = <Result>(request: Promise<GraphqlAnswer<Result>>): Promise<GraphqlAnswer<Result>> =>
  request.catch(() => {
    throw new Error(Failed);
  });

/** What the signed-in user has chosen, and the organisation that the user works for. */
export const UserPreferenceService = {
  /** The chosen widgets in the user's order. */
  async getUserDashboardPreference() {
    const { getUserPreference } = await dataOf(GraphqlExecutor.execute(getUserDashboardPreference));
    return present(getUserPreference, Failed).dashboards;
  },

  async getDashboardWidgets() {
    return (await dataOf(GraphqlExecutor.execute(getDashboardWidgets))).getDashboardWidgets;
  },

  async updateUserDashboardPreference(dashboards: string[]) {
    return (await dataOf(GraphqlExecutor.execute(updateDashboardPreference, { dashboards })))
      .updateDashboardPreference;
  },

  getOrganizationInfo: () => whole(GraphqlExecutor.execute(getOrgInfo)),

  getOrganizationCommunicationInfo: () => whole(GraphqlExecutor.execute(getOrganizationCommunicationInfo)),
};
