import { type Call, type State, family, own } from '../engine/family';
import { Table } from '../engine/table';
import { pdfOf } from '../fixtures/pdf';
import { seededThermostats } from '../fixtures/jobs';
import type { JobThermostat } from './jobThermostats';

type ReportType = 'dealer_report' | 'home_owner';

export interface JobReport {
  id: string;
  organization_id: string;
  job_thermostat_id: string;
  type: ReportType;
  created_at: string;
  updated_at: string;
}

declare module '../engine/family' {
  interface State {
    jobReports: Table<JobReport>;
  }
}

const fileNames: Record<ReportType, string> = {
  dealer_report: 'CommissioningReport',
  home_owner: 'HomeownerReport',
};

/** The dealer's report and the homeowner's, anew after each accepted charge. */
export function addReports(
  { jobReports }: State,
  { id, organization_id }: Pick<JobThermostat, 'id' | 'organization_id'>,
  created_at = new Date().toISOString(),
): void {
  jobReports.where('job_thermostat_id', id).forEach((before) => jobReports.remove(before.id));
  for (const type of ['dealer_report', 'home_owner'] as const) {
    jobReports.add({
      id: crypto.randomUUID(),
      organization_id,
      job_thermostat_id: id,
      type,
      created_at,
      updated_at: created_at,
    });
  }
}

/** The address is signed, and so is good for a while only. */
export function jobReportAddress(call: Call, id: string): string {
  const { type } = own(call, call.state.jobReports, id, 'Report');
  const expires = Date.now() + 900_000;
  return `${call.url}/job-reports/${fileNames[type]}-${id}.pdf?expires=${expires}`;
}

function pagesOf({ type, job_thermostat_id }: JobReport, state: State): string[][] {
  const thermostat = state.jobThermostats.get(job_thermostat_id);
  const job = state.jobs.get(thermostat?.job_id ?? '');
  const test = state.systemTests.where('job_thermostat_id', job_thermostat_id).at(-1);
  const charge = state.verifyCharges.where('job_thermostat_id', job_thermostat_id).at(-1);
  const address = [job?.address_1, job?.address_2, job?.city, job?.zip_code].filter(Boolean).join(', ');
  const summary = [
    type === 'dealer_report' ? 'Commissioning report' : 'Your new system',
    address,
    `Thermostat ${thermostat?.certificate_id ?? ''}`,
    '',
    ...(thermostat?.course.units.map((unit) => `Unit ${unit}`) ?? []),
    '',
    `Profile: ${thermostat?.profile.name ?? 'none'}`,
  ];
  if (type === 'home_owner') return [summary];
  return [
    summary,
    [
      'System test',
      `Result: ${test?.status.name ?? 'none'}`,
      `Line set: ${test?.total_line_set ?? 0} ft`,
      `Refrigerant added: ${test?.weight ?? 0} oz`,
    ],
    [
      'Charge verification',
      `Result: ${charge?.status.name ?? 'none'}`,
      `Subcooling: ${charge?.current_sub_cool ?? 0} F of ${charge?.target_sub_cool ?? 0} F`,
      `Outdoor temperature: ${charge?.outdoor_temp ?? 0} F`,
    ],
  ];
}

export default family({
  tables: () => ({ jobReports: new Table() }),

  seed: (state) =>
    seededThermostats
      .filter(({ isCompleted }) => isCompleted)
      .forEach(({ id, daysAgo }) =>
        addReports(
          state,
          { id, organization_id: 'organization-northwind' },
          new Date(state.startedAt - daysAgo * 86_400_000).toISOString(),
        ),
      ),

  records: {
    JobTask: {
      job_reports: ({ id }: JobThermostat, { state }) => state.jobReports.where('job_thermostat_id', id),
    },
  },

  routes: {
    '/job-reports/': ({ path, query, cloud }) => {
      const report = cloud.state.jobReports.get(path.match(/Report-(.+)\.pdf$/)?.[1] ?? '');
      if (!report || Number(query.get('expires')) < Date.now()) return undefined;
      return { contentType: 'application/pdf', content: pdfOf(...pagesOf(report, cloud.state)) };
    },
  },
});
