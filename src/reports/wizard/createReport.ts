import type { ReportInput } from '@/api/documents/schema.generated';
import { answerOrFound } from '@/api/lostAnswer';
import { ReportService, SystemService } from '@/api/services';

/** The attempt that has not succeeded yet. It outlives the screen, which may be left and opened again. */
let unfinished: { entries: string; earlier: readonly string[] } | undefined;

async function newestReports(system_id: string) {
  const query = { system_id, page: 1, pageSize: 7, orderBy: 'DESC', sortBy: 'created_at' } as const;
  return (await ReportService.getReports(query)).items;
}

const findReport = async (input: ReportInput, earlier: readonly string[]) =>
  (await newestReports(String(input.system_id))).find(
    ({ id, name, type, reporter_name, notes }) =>
      !earlier.includes(id) &&
      name === input.report_name &&
      type === input.reportType &&
      (reporter_name ?? '') === input.reporter_name &&
      (notes ?? '') === (input.notes ?? ''),
  );

/**
 * Makes a report. When the answer is lost, the report is looked for among those that are new since the first attempt,
 * at once and again before the next one, so that it is not made twice. The cloud changes no report: whatever was
 * corrected since then makes another one.
 */
export async function createReport(input: ReportInput): Promise<void> {
  const entries = JSON.stringify(input);
  const repeated = unfinished?.entries === entries ? unfinished : undefined;
  const earlier = repeated?.earlier ?? (await newestReports(String(input.system_id))).map(({ id }) => id);
  unfinished = { entries, earlier };
  const find = () => findReport(input, earlier);
  if (!repeated || !(await find())) {
    await answerOrFound<unknown>(SystemService.generateReport(input), find);
  }
  unfinished = undefined;
}
