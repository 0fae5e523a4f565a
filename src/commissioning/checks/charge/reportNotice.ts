import { KeyValueStorage } from '@/api/storage';

/** Stored under the run's identifier, so that each run tells once of its report. */
const ReportGeneratedStatus = { Generated: 'generated', NotGenerated: 'notGenerated' } as const;

/** A full phone stores nothing, and would tell of a report with each push. */
const told = new Set<string>();

export const isReportTold = async (runId: string): Promise<boolean> => {
  if (told.has(runId)) return true;
  const status = await KeyValueStorage.getItem(runId);
  return status !== null && status !== ReportGeneratedStatus.NotGenerated;
};

export const reportTold = (runId: string) => {
  told.add(runId);
  return KeyValueStorage.setItem(runId, ReportGeneratedStatus.Generated);
};

export const reportAwaited = (runId: string) =>
  KeyValueStorage.setItem(runId, ReportGeneratedStatus.NotGenerated);

export const forgetReport = (runId: string) => KeyValueStorage.deleteItem(runId);
