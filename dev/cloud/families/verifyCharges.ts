import { interrupt } from '../connections';
import { type Cloud, Refusal, type State, family } from '../engine/family';
import { Table } from '../engine/table';
import { northwind } from '../fixtures/homes';
import { seededThermostats } from '../fixtures/jobs';
import { type Step, steps } from '../steps';
import { addReports } from './jobReports';
import type { JobThermostat } from './jobThermostats';
import { currentTest, hasPassedTest } from './systemTests';

type Weight = string | number;

/** What is measured while the charge is verified. */
interface Measures {
  message: string | null;
  /** 6: the charge can be accepted. */
  charge_status: number | null;
  comp_speed: number | null;
  outdoor_temp: number | null;
  show_sub_cool: boolean;
  current_sub_cool: number | null;
  is_report_generated: boolean;
}

export interface VerifyCharge extends Measures {
  id: string;
  organization_id: string;
  job_thermostat_id: string;
  status: Step;
  target_sub_cool: number;
  recommended_charge: Weight | null;
  added_charge: Weight | null;
  skip_status: boolean;
  start_time: string;
  created_at: string;
  updated_at: string;
}

declare module '../engine/family' {
  interface State {
    verifyCharges: Table<VerifyCharge>;
  }
}

const TARGET = 11;
const TICK = 3000;
/** The ticks after which the charge has settled, and after which nothing changes any more. */
const SETTLED = 10;
const LAST = 14;

const nothingMeasured: Measures = {
  message: null,
  charge_status: null,
  comp_speed: null,
  outdoor_temp: null,
  show_sub_cool: false,
  current_sub_cool: null,
  is_report_generated: false,
};

const chargesOf = (state: State, id: string) =>
  state.verifyCharges.where('job_thermostat_id', id).toReversed();

export const currentCharge = (state: State, id: string): VerifyCharge | undefined => chargesOf(state, id)[0];

/** The weights that follow from the last system test, and the figures of the present run. */
export function chargeValues(state: State, id: string) {
  const test = currentTest(state, id);
  const isKnown = test?.status === steps.completed && !test.skip_status;
  const recommended = Number(test?.required_trim_charge ?? 0);
  const added = Number(test?.weight ?? 0);
  const run = currentCharge(state, id);
  return {
    recommended_charge: isKnown ? recommended : 'N/A',
    added_charge: isKnown ? added : 'N/A',
    additional_charge_needed: isKnown ? recommended - added : 'N/A',
    start_time: run?.start_time,
    message: run?.message,
    chargeStatus: run?.charge_status,
    compSpeed: run?.comp_speed,
    outdoorTemp: run?.outdoor_temp,
    showSubCool: run?.show_sub_cool,
    currentSubCool: run?.current_sub_cool,
    targetSubCool: run?.target_sub_cool,
    is_report_generated: run?.is_report_generated,
  };
}

function measure(tick: number, outdoorTemperature: number, endsAt: number): Measures {
  const progress = Math.min(tick / SETTLED, 1);
  const isSettled = tick >= SETTLED;
  return {
    message: isSettled
      ? 'Charge is stable'
      : tick < 4
        ? 'Starting charge mode/nPlease wait'
        : 'System is stabilizing/nDo not add refrigerant',
    charge_status: isSettled ? 6 : Math.ceil(tick / 2),
    comp_speed: Math.min(100, tick * 25),
    outdoor_temp: outdoorTemperature,
    show_sub_cool: tick >= 4,
    current_sub_cool: Math.round((3 + (endsAt - 3) * progress) * 10) / 10,
    is_report_generated: tick > SETTLED,
  };
}

function change(
  { state, push }: Cloud,
  id: string,
  changes: Partial<VerifyCharge>,
): VerifyCharge | undefined {
  if (state.verifyCharges.get(id)?.status !== steps.running) return undefined;
  const changed = state.verifyCharges.update(id, { ...changes, updated_at: new Date().toISOString() });
  push('onRunCharge', changed);
  return changed;
}

function run(cloud: Cloud, { id, course }: JobThermostat, charge: VerifyCharge): void {
  const started = chargesOf(cloud.state, id).filter(({ skip_status }) => !skip_status).length - 1;
  const outcome = course.charges[Math.min(started, course.charges.length - 1)];
  const last = outcome === 'hangs' ? 3 : LAST;
  const tick = (number: number) => {
    if ((outcome === 'stopped' || outcome === 'failed') && number === 6) {
      const message = outcome === 'failed' ? 'System Test Failed' : 'Stopped at the thermostat';
      change(cloud, charge.id, { status: steps.stopped, message });
      return;
    }
    const endsAt = outcome === 'overcharged' ? TARGET + 5 : TARGET;
    const goesOn = change(cloud, charge.id, measure(number, course.outdoorTemperature, endsAt));
    if (goesOn && number < last) cloud.clock.after(TICK, () => tick(number + 1));
  };
  cloud.clock.after(TICK, () => tick(1));
  if (course.dropsAfter) cloud.clock.after(course.dropsAfter * 1000, () => interrupt(cloud, id));
}

interface Start {
  job_thermostat_id: string;
  added_charge?: Weight | null;
  recommended_charge?: Weight | null;
  skip_status: boolean;
}

interface End {
  id: string;
  job_thermostat_id: string;
  verify_charge_status: 'complete' | 'stop';
}

export default family({
  tables: () => ({ verifyCharges: new Table() }),

  seed: ({ verifyCharges, startedAt }) =>
    seededThermostats
      .filter(({ isCompleted }) => isCompleted)
      .forEach(({ id, daysAgo }) => {
        const created_at = new Date(startedAt - daysAgo * 86_400_000).toISOString();
        verifyCharges.add({
          ...measure(LAST, 84, TARGET),
          id: `verify-charge-of-${id}`,
          organization_id: northwind,
          job_thermostat_id: id,
          status: steps.completed,
          target_sub_cool: TARGET,
          recommended_charge: 10,
          added_charge: 10,
          skip_status: false,
          start_time: created_at,
          created_at,
          updated_at: created_at,
        });
      }),

  mutations: {
    jobThermostatVerifyCharge: ({ input }: { input: Start }, call) => {
      const { state, user } = call;
      const thermostat = state.jobThermostats.get(input.job_thermostat_id);
      if (!thermostat || thermostat.organization_id !== user.organization_id) {
        throw new Refusal('Sorry, Verify charge is failed.');
      }
      const { id, organization_id, online_status } = thermostat;
      if (currentCharge(state, id)?.status === steps.running) {
        throw new Refusal('Verify charge is already running for this thermostat.');
      }
      if (currentTest(state, id)?.status === steps.running) {
        throw new Refusal('System test is running for this thermostat.');
      }
      if (!input.skip_status && !online_status) throw new Refusal('Thermostat is offline.');
      if (!input.skip_status && !hasPassedTest(state, id)) {
        throw new Refusal('System test required for startup.');
      }
      const now = new Date().toISOString();
      const charge = state.verifyCharges.add({
        ...nothingMeasured,
        id: `verify-charge-${crypto.randomUUID()}`,
        organization_id,
        job_thermostat_id: id,
        status: input.skip_status ? steps.completed : steps.running,
        target_sub_cool: TARGET,
        recommended_charge: input.recommended_charge ?? null,
        added_charge: input.added_charge ?? null,
        skip_status: input.skip_status,
        start_time: now,
        created_at: now,
        updated_at: now,
      });
      if (!input.skip_status) run(call, thermostat, charge);
      return charge;
    },
    /** The reports are made when the charge is accepted. */
    completeVerifyCharge: ({ input }: { input: End }, call) => {
      const { state, user } = call;
      const thermostat = state.jobThermostats.get(input.job_thermostat_id);
      if (!thermostat || thermostat.organization_id !== user.organization_id) {
        throw new Refusal('Sorry, Invalid Thermostat ID.');
      }
      if (state.verifyCharges.get(input.id)?.job_thermostat_id !== thermostat.id) {
        throw new Refusal('Sorry, Invalid Verify Charge ID.');
      }
      const isAccepted = input.verify_charge_status === 'complete';
      const ended = change(call, input.id, { status: isAccepted ? steps.completed : steps.stopped });
      if (!ended) throw new Refusal('Sorry, Charge verification not running for this thermostat.');
      if (isAccepted) addReports(state, thermostat);
      return ended;
    },
  },

  subscriptions: ['onRunCharge'],

  records: {
    JobTask: {
      run_charges: ({ id, created_at }: JobThermostat, { state }) => {
        const charges = chargesOf(state, id);
        if (charges.length) return charges;
        return [
          {
            ...nothingMeasured,
            id: `verify-charge-of-${id}`,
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
    /** Something is measured, or somebody stops the run at the thermostat. */
    verifyChargeChanged: ({ id, ...changes }: { id: string } & Partial<Measures>, cloud) => {
      change(cloud, id, changes);
    },
    verifyChargeStopped: ({ id }: { id: string }, cloud) => {
      change(cloud, id, { status: steps.stopped });
    },
  },
});
