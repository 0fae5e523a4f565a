import { Refusal, family, own } from '../engine/family';
import { Table } from '../engine/table';
import { northwind } from '../fixtures/homes';
import { seededJobs } from '../fixtures/jobs';
import { cities, countries, shortCounty, states } from '../fixtures/regions';
import { type Step, steps } from '../steps';
import { invite } from './customers';
import { type Address, isAddress } from './locations';

export interface Job extends Address {
  id: string;
  organization_id: string;
  county?: string | null;
  status: Step;
  created_at: string;
}

declare module '../engine/family' {
  interface State {
    jobs: Table<Job>;
  }
}

interface Invitation {
  job_id: string;
  first_name: string;
  last_name: string;
  email: string;
}

export default family({
  tables: () => ({ jobs: new Table() }),

  seed: ({ startedAt, jobs }) =>
    seededJobs.forEach(({ daysAgo, isCompleted, city: name, address_1, address_2 }, index) => {
      const city = cities.find((each) => each.name === name);
      if (!city) throw new Error(`No city ${name}`);
      jobs.add({
        id: `job-${index + 1}`,
        organization_id: northwind,
        address_1,
        address_2,
        city: name,
        zip_code: city.zip_code,
        county: shortCounty(city.county),
        state_id: city.state.id,
        country_id: city.state.country_id,
        latitude: city.latitude,
        longitude: city.longitude,
        status: isCompleted ? steps.completed : steps.pending,
        created_at: new Date(startedAt - daysAgo * 86_400_000).toISOString(),
      });
    }),

  queries: {
    listJobs: (_, { state, user }) => ({
      items: state.jobs
        .where('organization_id', user.organization_id)
        .toSorted((one, other) => other.created_at.localeCompare(one.created_at)),
    }),
    getJobDetailsByJobId: ({ job_id }: { job_id: string }, call) => own(call, call.state.jobs, job_id, 'Job'),
  },

  mutations: {
    createJob: ({ input }: { input: Address }, { state, user }) => {
      if (!isAddress(input)) throw new Refusal('Invalid address');
      return state.jobs.add({
        ...input,
        id: `job-${crypto.randomUUID()}`,
        organization_id: user.organization_id,
        status: steps.pending,
        created_at: new Date().toISOString(),
      });
    },
    updateJob: ({ input }: { input: Address & { id: string } }, call) => {
      own(call, call.state.jobs, input.id, 'Job');
      if (!isAddress(input)) throw new Refusal('Invalid address');
      return call.state.jobs.update(input.id, input);
    },
    deleteJob: ({ id }: { id: string }, call) => {
      own(call, call.state.jobs, id, 'Job');
      call.state.jobThermostats
        .where('job_id', id)
        .forEach((row) => call.state.jobThermostats.remove(row.id));
      call.state.jobs.remove(id);
      return true;
    },
    completeJob: ({ id }: { id: string }, call) => {
      own(call, call.state.jobs, id, 'Job');
      call.state.jobs.update(id, { status: steps.completed });
      return true;
    },
    completeJobInviteCustomer: ({ input }: { input: Invitation }, call) => {
      own(call, call.state.jobs, input.job_id, 'Job');
      if (!/^\S+@\S+\.\S+$/.test(input.email)) throw new Refusal('Invalid email');
      invite(input.email, call);
      return true;
    },
  },

  records: {
    Job: {
      state: ({ state_id }: Job) => states.find(({ id }) => id === state_id),
      country: ({ country_id }: Job) => countries.find(({ id }) => id === country_id),
    },
  },
});
