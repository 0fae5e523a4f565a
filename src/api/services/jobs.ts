import { LIST_JOBS } from '@/api/documents';
import { GraphqlExecutor } from '@/api/executor';
import { logged, present } from './answers';

export class JobsService {
  async getJobs() {
    const { data } = await logged(GraphqlExecutor.execute(LIST_JOBS));
    return present(data?.listJobs, 'Failed to fetch jobs');
  }
}
