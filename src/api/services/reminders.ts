import { getActiveSystemReminders, getDashboardActiveReminders } from '@/api/documents';
import type {
  GetActiveSystemRemindersQueryVariables,
  GetDashboardActiveRemindersQueryVariables,
} from '@/api/documents/schema.generated';
import { GraphqlExecutor } from '@/api/executor';
import { logged } from './answers';

export class ActiveRemindersService {
  async getActiveSystemReminders(params: GetActiveSystemRemindersQueryVariables) {
    return (await logged(GraphqlExecutor.execute(getActiveSystemReminders, params))).data
      ?.getActiveSystemReminders;
  }

  async getDashboardActiveReminders(params: GetDashboardActiveRemindersQueryVariables) {
    return (await logged(GraphqlExecutor.execute(getDashboardActiveReminders, params))).data
      ?.getDashboardActiveReminders;
  }
}
