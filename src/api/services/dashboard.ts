import { getDashboardSystemAccess, getDashboardSystemHealth, getWidgetMembers } from '@/api/documents';
import { GraphqlExecutor } from '@/api/executor';
import { logged, present } from './answers';

const noSummary = 'Failed to Fetch system health';

/** The organisation's systems as the cloud counts them. */
export const DashboardService = {
  async getDashboardSystemHealth() {
    const { data } = await GraphqlExecutor.execute(getDashboardSystemHealth);
    return present(data?.getDashboardSystemHealth, noSummary);
  },

  async getDashboardSystemAccess() {
    const { data } = await GraphqlExecutor.execute(getDashboardSystemAccess);
    return present(data?.getDashboardSystemAccess, noSummary);
  },
};

export const MembersService = {
  async getWidgetMembersCount() {
    return (await logged(GraphqlExecutor.execute(getWidgetMembers))).data?.getUserCount;
  },
};
