import {
  getActiveSystemFaults,
  getDashboardCriticalFaults,
  getFaultDetails,
  getSystemFaults,
} from '@/api/documents';
import type {
  GetActiveSystemFaultsQueryVariables,
  GetDashboardCriticalFaultsQueryVariables,
  GetFaultDetailsQueryVariables,
  GetSystemFaultsQueryVariables,
} from '@/api/documents/schema.generated';
import { GraphqlExecutor } from '@/api/executor';
import { logged } from './answers';

export class FaultsService {
  async getActiveSystemFaults(params: GetActiveSystemFaultsQueryVariables) {
    return (await logged(GraphqlExecutor.execute(getActiveSystemFaults, params))).data?.getActiveSystemFaults;
  }

  async getDashboardCriticalFaults(params: GetDashboardCriticalFaultsQueryVariables) {
    return (await logged(GraphqlExecutor.execute(getDashboardCriticalFaults, params))).data
      ?.getDashboardCriticalFaults;
  }

  /** The system's fault history. */
  async getSystemFaults(params: GetSystemFaultsQueryVariables) {
    return (await logged(GraphqlExecutor.execute(getSystemFaults, params))).data?.getSystemFaults;
  }

  async getFaultDetails(params: GetFaultDetailsQueryVariables) {
    return (await logged(GraphqlExecutor.execute(getFaultDetails, params))).data?.getFaultDetails;
  }
}
