import { createSystem, deleteSystem, generateReport, getSystem, updateSystem } from '@/api/documents';
import type { CreateSystemInput, ReportInput } from '@/api/documents/schema.generated';
import { GraphqlExecutor } from '@/api/executor';
import { present } from './answers';

export const SystemService = {
  async createSystem(system: CreateSystemInput) {
    const { data } = await GraphqlExecutor.execute(createSystem, { system });
    return present(data?.createSystem, 'Failed to Create System');
  },

  async updateSystem(id: string, name: string) {
    const { data } = await GraphqlExecutor.execute(updateSystem, { system: { id, name } });
    return present(data?.updateSystem, 'Failed to update system');
  },

  async removeSystem(id: string) {
    const { data } = await GraphqlExecutor.execute(deleteSystem, { id });
    return present(data?.deleteSystem, 'Failed to delete system');
  },

  async generateReport(data: ReportInput) {
    const answer = await GraphqlExecutor.execute(generateReport, { data });
    return present(answer.data?.generateReport, 'Failed to Generate report');
  },

  async getSystem(id: string) {
    const { data } = await GraphqlExecutor.execute(getSystem, { id });
    return present(data?.getSystem, 'Failed to get system');
  },
};
