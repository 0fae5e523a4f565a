/** The status of a job, and of each step of its thermostats. */
export const steps = {
  pending: { id: 'step-pending', name: 'pending', priority: 1 },
  running: { id: 'step-running', name: 'running', priority: 2 },
  completed: { id: 'step-completed', name: 'completed', priority: 3 },
  failed: { id: 'step-failed', name: 'failed', priority: 4 },
  stopped: { id: 'step-stopped', name: 'stopped', priority: 5 },
} as const;
export type StepName = keyof typeof steps;
export type Step = (typeof steps)[StepName];
