import type { ReportInput } from '@/api/schema.generated';
import { ReportService, SystemService } from '@/api/services';
import { losesAnswer } from '@/platform/graphql';

const newestReports = async ({ system_id }: ReportInput) => {
  const query = {
    system_id: String(system_id),
    page: 1,
    pageSize: 7,
    orderBy: 'DESC',
    sortBy: 'created_at',
  } as const;
  return (await ReportService.getReports(query)).items;
};

/**
 * Gives what makes one report. When the answer to that is lost, the cloud may have made it all the same: it is looked
 * for among those that are new since the first attempt, so that it is not made twice.
 */
export function reportCreator(): (input: ReportInput) => Promise<void> {
  let earlier: Set<string> | undefined;
  let isInDoubt = false;

  const isThere = async (input: ReportInput) =>
    (await newestReports(input)).some(
      ({ id, name, type, reporter_name, notes }) =>
        !earlier?.has(id) &&
        name === input.report_name &&
        type === input.reportType &&
        (reporter_name ?? '') === input.reporter_name &&
        (notes ?? '') === (input.notes ?? ''),
    );

  return async (input) => {
    earlier ??= new Set((await newestReports(input)).map(({ id }) => id));
    if (isInDoubt && (await isThere(input))) return;
    try {
      await SystemService.generateReport(input);
    } catch (failure) {
      if (!losesAnswer(failure)) throw failure;
      isInDoubt = true;
      if (!(await isThere(input).catch(() => false))) throw failure;
    }
  };
}
