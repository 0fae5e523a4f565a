import type { ReportInput } from '@/api/documents/schema.generated';
import { ReportService, SystemService } from '@/api/services';
import { losesAnswer } from '@/platform/graphql';

interface Attempt {
  systemId: string;
  /** The newest reports from before it. */
  earlier: readonly string[];
  /** The answer was lost: the report may be there all the same. */
  isInDoubt: boolean;
}

/** The one that has not succeeded yet. It outlives the screen, which may be left and opened again. */
let unfinished: Attempt | undefined;

async function newestReports(system_id: string) {
  const query = { system_id, page: 1, pageSize: 7, orderBy: 'DESC', sortBy: 'created_at' } as const;
  return (await ReportService.getReports(query)).items;
}

const isThere = async (input: ReportInput, { systemId, earlier }: Attempt) =>
  (await newestReports(systemId)).some(
    ({ id, name, type, reporter_name, notes }) =>
      !earlier.includes(id) &&
      name === input.report_name &&
      type === input.reportType &&
      (reporter_name ?? '') === input.reporter_name &&
      (notes ?? '') === (input.notes ?? ''),
  );

/**
 * Makes a report. When the answer is lost, the report is looked for among those that are new since the first attempt,
 * at once and again before the next one, so that it is not made twice.
 */
export async function createReport(input: ReportInput): Promise<void> {
  const systemId = String(input.system_id);
  if (unfinished?.systemId !== systemId) {
    const earlier = (await newestReports(systemId)).map(({ id }) => id);
    unfinished = { systemId, earlier, isInDoubt: false };
  }
  const attempt = unfinished;
  if (!attempt.isInDoubt || !(await isThere(input, attempt))) {
    try {
      await SystemService.generateReport(input);
    } catch (failure) {
      if (!losesAnswer(failure)) throw failure;
      attempt.isInDoubt = true;
      if (!(await isThere(input, attempt).catch(() => false))) throw failure;
    }
  }
  unfinished = undefined;
}
