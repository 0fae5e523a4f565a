import { LIST_JOBS } from '@/api/documents';
import { GraphqlExecutor } from '@/api/executor';
import { logged } from './answers';

export class JobsService {
  async getJobs() {
    return (await logged(GraphqlExecutor.execute(LIST_JOBS))).data?.listJobs;
  }
}
