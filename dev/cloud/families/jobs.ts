import { initialState } from '../../../src/datamap';
import { Refusal, family, own } from '../engine/family';
import { Table } from '../engine/table';
import { northwind } from '../fixtures/homes';

interface StepStatus {
  id: string;
  name: 'pending' | 'running' | 'completed' | 'failed' | 'stopped';
  priority: number;
}

export interface Job {
  id: string;
  organization_id: string;
  address_1: string;
  address_2: string | null;
  status: StepStatus;
  created_at: string;
}

export interface JobTask {
  id: string;
  organization_id: string;
  job_id: string;
  online_status: boolean;
  remote_access_status: 'NoAccess' | 'FullAccess' | 'Waiting';
  /** As JSON text. */
  datamap: string;
}

export interface SystemTest {
  id: string;
  organization_id: string;
  job_thermostat_id: string;
  status: StepStatus;
  total_line_set?: string | number | null;
  liquid_line_diameter?: string | number | null;
  suction_diameter?: string | number | null;
  weight?: string | number | null;
  required_trim_charge?: string | number | null;
  skip_status?: boolean | null;
  orientation?: string | null;
  created_at: string;
  updated_at: string;
}

declare module '../engine/family' {
  interface State {
    jobs: Table<Job>;
    jobTasks: Table<JobTask>;
    systemTests: Table<SystemTest>;
  }
}

const steps: Record<StepStatus['name'], StepStatus> = {
  pending: { id: 'step-pending', name: 'pending', priority: 1 },
  running: { id: 'step-running', name: 'running', priority: 2 },
  completed: { id: 'step-completed', name: 'completed', priority: 3 },
  failed: { id: 'step-failed', name: 'failed', priority: 4 },
  stopped: { id: 'step-stopped', name: 'stopped', priority: 5 },
};

const seededJobs: [
  address: string,
  apartment: string | null,
  daysAgo: number,
  status: 'pending' | 'completed',
][] = [
  ['1204 Heights Blvd', null, 0.1, 'pending'],
  ['3318 Yupon St', 'Apt 4', 1, 'pending'],
  ['905 Cottage Oak Ln', null, 6, 'completed'],
];

export default family({
  tables: () => ({ jobs: new Table(), jobTasks: new Table(), systemTests: new Table() }),

  seed: ({ startedAt, jobs, jobTasks, systemTests }) =>
    seededJobs.forEach(([address_1, address_2, daysAgo, status], index) => {
      const made = {
        organization_id: northwind,
        created_at: new Date(startedAt - daysAgo * 86_400_000).toISOString(),
      };
      const job = jobs.add({ id: `job-${index + 1}`, address_1, address_2, status: steps[status], ...made });
      const task = jobTasks.add({
        id: `job-thermostat-${index + 1}`,
        organization_id: northwind,
        job_id: job.id,
        online_status: true,
        remote_access_status: 'FullAccess',
        datamap: JSON.stringify(initialState),
      });
      systemTests.add({
        id: `system-test-${index + 1}`,
        job_thermostat_id: task.id,
        status: steps[status],
        updated_at: made.created_at,
        ...made,
      });
    }),

  queries: {
    listJobs: (_, { state, user }) => ({
      items: state.jobs
        .where('organization_id', user.organization_id)
        .toSorted((one, other) => other.created_at.localeCompare(one.created_at)),
    }),
    listJobTasks: ({ job_id }: { job_id: string }, call) =>
      call.state.jobTasks.where('job_id', own(call, call.state.jobs, job_id, 'Job').id),
  },

  mutations: {
    /** Starts the test of a job's thermostat, or records that it is skipped. */
    jobThermostatRunTest: (
      { input }: { input: Partial<SystemTest> & { job_thermostat_id: string } },
      call,
    ) => {
      const { state, push } = call;
      const { id: job_thermostat_id } = own(call, state.jobTasks, input.job_thermostat_id, 'Job thermostat');
      const now = new Date().toISOString();
      const before = state.systemTests.where('job_thermostat_id', job_thermostat_id)[0];
      const test = state.systemTests.add({
        id: `system-test-${crypto.randomUUID()}`,
        organization_id: call.user.organization_id,
        created_at: now,
        ...before,
        ...input,
        status: input.skip_status ? steps.completed : steps.running,
        updated_at: now,
      });
      push('onSystemTest', test);
      return test;
    },

    updateThermostatDatamap: (
      { job_thermostat_id, data }: { job_thermostat_id: string; data: string },
      call,
    ) => {
      const task = own(call, call.state.jobTasks, job_thermostat_id, 'Job thermostat');
      const changes = JSON.parse(data) as object;
      const unknown = Object.keys(changes).filter((key) => !(key in initialState));
      if (unknown.length) throw new Refusal(`Unknown datamap keys: ${unknown.join(', ')}`);
      const datamap = JSON.stringify({ ...JSON.parse(task.datamap), ...changes });
      call.state.jobTasks.update(task.id, { datamap });
      return true;
    },
  },

  subscriptions: ['onSystemTest'],

  records: {
    JobTask: {
      system_tests: ({ id }: JobTask, { state }) => state.systemTests.where('job_thermostat_id', id),
    },
  },

  events: {
    systemTestEnded: ({ id, status }: { id: string; status: StepStatus['name'] }, { state, push }) => {
      push('onSystemTest', state.systemTests.update(id, { status: steps[status] }));
    },
  },
});
