import { LIST_JOBS } from '@/cloud/documents';
import { GraphqlExecutor } from '@/cloud/executor';
import { logged } from './answers';

export class JobsService {
  async getJobs() {
    return (await logged(GraphqlExecutor.execute(LIST_JOBS))).data?.listJobs;
  }
}
