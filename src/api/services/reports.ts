import { DELETE_REPORT, GET_REPORTS } from '@/api/documents';
import type { GetReportsQueryVariables } from '@/api/documents/schema.generated';
import { GraphqlExecutor } from '@/api/executor';
import { present } from './answers';

export const ReportService = {
  async getReports(params: GetReportsQueryVariables) {
    const { data } = await GraphqlExecutor.execute(GET_REPORTS, params);
    return present(data?.getReports, 'Failed to get reports');
  },

  deleteReport: (id: string) => GraphqlExecutor.execute(DELETE_REPORT, { id }),
};
