import { LIST_JOBS } from '../documents';
import { GraphqlExecutor } from '../executor';
import { logged } from './answers';

export class JobsService {
  async getJobs() {
    return (await logged(GraphqlExecutor.execute(LIST_JOBS))).data?.listJobs;
  }
}
