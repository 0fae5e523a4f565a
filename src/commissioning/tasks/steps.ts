import { JobSteps } from '@/constants/enumerations';
import type { JobTask, StepStatus } from '@/store/jobRecords';

export const TaskStatus = {
  Complete: 'completed',
  Pending: 'pending',
  Failed: 'failed',
  Running: 'running',
  Stopped: 'stopped',
} as const;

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
  },
  [JobSteps.RunCharges]: {
    completed: 'charge verified',
    pending: 'verify charge',
    failed: 'verify charge failed',
    running: 'verifying charge',
    stopped: 'verify charge stopped',
  },
};

/** A step of a thermostat as its row shows it. */
export interface StepRow {
  step: JobSteps;
  text: string;
  status: string;
}

const rowOf = (step: JobSteps, status?: StepStatus | null, profile?: string | null): StepRow => {
  const name = status?.name ?? TaskStatus.Pending;
  const isApplied = step === JobSteps.ApplyProfile && name === TaskStatus.Complete;
  const text = isApplied ? `profile : ${profile ?? ''}` : (rowTexts[step][name] ?? rowTexts[step].pending);
  return { step, text, status: name };
};

/** Only the thermostat that talks to an outdoor unit can test it and check its charge. */
const isTestable = (task: Partial<JobTask>) =>
  !task.is_standalone_furnace_supported && (!task.is_zone_board || task.is_zone_1 === true);

export function stepRows(task: Partial<JobTask>): StepRow[] {
  const profile = task.apply_profiles?.[0];
  const application = rowOf(JobSteps.ApplyProfile, profile?.status, profile?.name);
  if (!isTestable(task)) return [application];
  return [
    application,
    rowOf(JobSteps.SystemTest, task.system_tests?.[0]?.status),
    rowOf(JobSteps.RunCharges, task.run_charges?.[0]?.status),
  ];
}

export const hasReport = (task: Partial<JobTask>): boolean =>
  isTestable(task) && (task.job_reports ?? []).length > 0;
