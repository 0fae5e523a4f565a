import { KeyValueStorage } from '@/api/storage';

/** Stored under the run's identifier, so that each run tells once of its report. */
const ReportGeneratedStatus = { Generated: 'generated', NotGenerated: 'notGenerated' } as const;

export const isReportTold = async (runId: string): Promise<boolean> => {
  const status = await KeyValueStorage.getItem(runId);
  return status !== null && status !== ReportGeneratedStatus.NotGenerated;
};

export const reportTold = (runId: string) => KeyValueStorage.setItem(runId, ReportGeneratedStatus.Generated);

export const reportAwaited = (runId: string) =>
  KeyValueStorage.setItem(runId, ReportGeneratedStatus.NotGenerated);

export const forgetReport = (runId: string) => KeyValueStorage.deleteItem(runId);
