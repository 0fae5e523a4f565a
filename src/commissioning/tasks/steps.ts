import { JobSteps } from '@/constants/enumerations';
import type { JobTask, SystemTestRun, VerifyChargeRun } from '@/store/jobRecords';

export const TaskStatus = {
  Complete: 'completed',
  Pending: 'pending',
  Failed: 'failed',
  Running: 'running',
  Stopped: 'stopped',
} as const;

/** What the cloud takes for completed though nothing was tested. */
const SKIPPED = 'skipped';

const rowTexts: Readonly<Record<JobSteps, { pending: string; [status: string]: string }>> = {
  [JobSteps.ApplyProfile]: {
    pending: 'apply system profile',
  },
  [JobSteps.SystemTest]: {
    completed: 'system test completed',
    pending: 'run system test',
    failed: 'system test failed',
    running: 'system test running',
    stopped: 'system test stopped',
    skipped: 'system test skipped',
  },
  [JobSteps.RunCharges]: {
    completed: 'charge verified',
    pending: 'verify charge',
    failed: 'verify charge failed',
    running: 'verifying charge',
    stopped: 'verify charge stopped',
    skipped: 'verify charge skipped',
  },
};

/** A step of a thermostat as its row shows it. */
export interface StepRow {
  step: JobSteps;
  text: string;
  status: string;
}

const statusOf = (run?: SystemTestRun | VerifyChargeRun) =>
  run?.skip_status && run.status?.name === TaskStatus.Complete ? SKIPPED : run?.status?.name;

const rowOf = (step: JobSteps, name: string = TaskStatus.Pending, profile?: string | null): StepRow => {
  const isApplied = step === JobSteps.ApplyProfile && name === TaskStatus.Complete;
  const text = isApplied ? `profile : ${profile ?? ''}` : (rowTexts[step][name] ?? rowTexts[step].pending);
  return { step, text, status: name };
};

/** Only the thermostat that talks to an outdoor unit can test it and check its charge. */
const isTestable = (task: Partial<JobTask>) =>
  !task.is_standalone_furnace_supported && (!task.is_zone_board || task.is_zone_1 === true);

export function stepRows(task: Partial<JobTask>): StepRow[] {
  const profile = task.apply_profiles?.[0];
  const application = rowOf(JobSteps.ApplyProfile, profile?.status?.name, profile?.name);
  if (!isTestable(task)) return [application];
  return [
    application,
    rowOf(JobSteps.SystemTest, statusOf(task.system_tests?.[0])),
    rowOf(JobSteps.RunCharges, statusOf(task.run_charges?.[0])),
  ];
}

export const hasReport = (task: Partial<JobTask>): boolean =>
  isTestable(task) && (task.job_reports ?? []).length > 0;
