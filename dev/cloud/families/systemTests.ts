/*
 * Plays the system tests of job thermostats. The mutation adds a row and run puts its outcome on
 * the cloud's clock, following the thermostat's course; end then changes the status and pushes it.
 * An event can end a test too, through the same function. Rows are kept as a history, in which the
 * newest is the current test, and testValues reads that one for a verification.
 */
import { interrupt } from '../connections';
import { type Call, type Cloud, Refusal, type State, family, own } from '../engine/family';
import { Table } from '../engine/table';
import { northwind } from '../fixtures/homes';
import { seededThermostats } from '../fixtures/jobs';
import { type Step, type StepName, steps } from '../steps';
import type { JobThermostat } from './jobThermostats';

interface Measures {
  total_line_set?: string | number | null;
  liquid_line_diameter?: string | number | null;
  suction_diameter?: string | number | null;
  weight?: string | number | null;
  required_trim_charge?: number | null;
  orientation?: string | null;
}

export interface SystemTest extends Measures {
  id: string;
  organization_id: string;
  job_thermostat_id: string;
  status: Step;
  skip_status: boolean;
  created_at: string;
  updated_at: string;
  /** When it started, on the cloud's clock. */
  startedAt: number;
}

declare module '../engine/family' {
  interface State {
    systemTests: Table<SystemTest>;
  }
}

/**
 * Shown in this order while a test runs, twelve seconds each; the last stays until the test ends.
 */
const phases = ['starting', 'checking airflow', 'checking compressor', 'checking refrigerant'];

/**
 * Newest first, given that the table returns rows in the order of their adding. currentTest
 * depends on this. toReversed makes a copy, so the source array keeps its order.
 */
const testsOf = (state: State, id: string) => state.systemTests.where('job_thermostat_id', id).toReversed();

export const currentTest = (state: State, id: string): SystemTest | undefined => testsOf(state, id)[0];

const isSettled = ({ status }: SystemTest) => status === steps.completed;
/**
 * Looks at the whole history, so a later failure doesn't undo an earlier pass. A skipped test is
 * stored as completed and counts here as well.
 */
export const hasPassedTest = (state: State, id: string) => testsOf(state, id).some(isSettled);

/** What a verification tells of the present test. */
export function testValues({ state, clock }: Cloud, id: string) {
  const test = currentTest(state, id);
  // Both times are from the cloud's clock, in milliseconds: 30,000 after the start, floor(2.5) = 2
  // gives "checking compressor". From 36,000 on the last phase stands, because the index is capped
  // below.
  const phase = test && Math.floor((clock.now - test.startedAt) / 12_000);
  return {
    orientation: test?.orientation ?? 'UNKNOWN',
    required_trim_charge: test?.required_trim_charge ?? 0,
    weight: Number(test?.weight ?? 0),
    line_lenght: Number(test?.total_line_set ?? 0),
    liquid_diamiter: String(test?.liquid_line_diameter ?? 'N/A'),
    suction_diamiter: String(test?.suction_diameter ?? 'N/A'),
    system_state:
      test?.status === steps.running ? phases[Math.min(phase ?? 0, phases.length - 1)] : test?.status.name,
  };
}

function end({ state, push }: Cloud, id: string, status: StepName): void {
  // Only a running test can end. A timer that fires after an event has ended the test, or after
  // its row has gone, therefore changes and pushes nothing.
  if (state.systemTests.get(id)?.status !== steps.running) return;
  push(
    'onSystemTest',
    state.systemTests.update(id, { status: steps[status], updated_at: new Date().toISOString() }),
  );
}

function run(call: Call, { id, course }: JobThermostat, test: SystemTest): void {
  // The new test is already in the table, hence the minus one: what remains is the number of
  // earlier tests that weren't skipped. With two outcomes in the course, a third test has 2,
  // capped to index 1, so the last outcome repeats.
  const ended = testsOf(call.state, id).filter(({ skip_status }) => !skip_status).length - 1;
  const outcome = course.tests[Math.min(ended, course.tests.length - 1)];
  // The course counts in seconds and the clock in milliseconds. This is scheduled whatever the
  // outcome, so a test that hangs can be interrupted too.
  if (course.dropsAfter) call.clock.after(course.dropsAfter * 1000, () => interrupt(call, id));
  // No end is scheduled for "hangs", nor for an empty course, where the outcome is undefined. Such
  // a test can still be ended by the event systemTestEnded.
  if (outcome && outcome !== 'hangs' && outcome !== 'refused') {
    call.clock.after(course.testTakes * 1000, () => end(call, test.id, outcome));
  }
}

export default family({
  tables: () => ({ systemTests: new Table() }),

  seed: ({ systemTests, startedAt }) =>
    seededThermostats
      .filter(({ isCompleted }) => isCompleted)
      .forEach(({ id, daysAgo }) => {
        const created_at = new Date(startedAt - daysAgo * 86_400_000).toISOString();
        // The zero in startedAt has no effect, as testValues shows a phase for running tests
        // alone.
        systemTests.add({
          id: `system-test-of-${id}`,
          organization_id: northwind,
          job_thermostat_id: id,
          status: steps.completed,
          skip_status: false,
          total_line_set: '32',
          liquid_line_diameter: '3/8',
          suction_diameter: '7/8',
          weight: '10',
          required_trim_charge: 10,
          orientation: 'UPFLOW',
          created_at,
          updated_at: created_at,
          startedAt: 0,
        });
      }),

  mutations: {
    /** Starts the test of a job's thermostat, or records that it is skipped. A running test goes on. */
    jobThermostatRunTest: (
      { input }: { input: Measures & { job_thermostat_id: string; skip_status?: boolean | null } },
      call,
    ) => {
      const thermostat = own(call, call.state.jobThermostats, input.job_thermostat_id, 'Job thermostat');
      const { id, course, online_status, organization_id } = thermostat;
      const before = currentTest(call.state, id);
      // Comes before the other checks, so a repeated call, even one that asks to skip, gets the
      // running test back and starts no second one beside it.
      if (before?.status === steps.running) return before;
      const skip_status = input.skip_status === true;
      // Skipping is only a record and needs no connection; a real test does.
      if (!skip_status && !online_status) throw new Refusal('Thermostat is offline.');
      // Answers null and adds no row, so the next try meets the same refusal.
      if (!skip_status && course.tests[0] === 'refused') return null;
      const now = new Date().toISOString();
      // The input is spread first so that the fields below it win. created_at is real time, while
      // startedAt is on the cloud's clock, which testValues measures against.
      const test = call.state.systemTests.add({
        ...input,
        id: `system-test-${crypto.randomUUID()}`,
        organization_id,
        skip_status,
        status: skip_status ? steps.completed : steps.running,
        created_at: now,
        updated_at: now,
        startedAt: call.clock.now,
      });
      if (!skip_status) run(call, thermostat, test);
      return test;
    },
  },

  subscriptions: ['onSystemTest'],

  records: {
    JobTask: {
      // A task without tests gets a pending one that is made up at each read and isn't stored, so
      // currentTest still finds nothing for it.
      system_tests: ({ id, created_at }: JobThermostat, { state }) => {
        const tests = testsOf(state, id);
        if (tests.length) return tests;
        return [
          {
            id: `system-test-of-${id}`,
            job_thermostat_id: id,
            status: steps.pending,
            skip_status: false,
            created_at,
            updated_at: created_at,
          },
        ];
      },
    },
  },

  events: {
    systemTestEnded: ({ id, status }: { id: string; status: StepName }, cloud) => end(cloud, id, status),
  },
});
