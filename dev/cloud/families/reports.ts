import { type Cloud, Refusal, Role, family, own, page } from '../engine/family';
import { Table } from '../engine/table';
import { pdfOf } from '../fixtures/pdf';
import { jobReportAddress } from './jobReports';

export interface Report {
  id: string;
  organization_id: string;
  system_id: string;
  name: string;
  type: string;
  reporter_name: string;
  notes: string;
  created_at: string;
  /** A preview is not listed. */
  isPreview: boolean;
  lines: string[];
}

declare module '../engine/family' {
  interface State {
    reports: Table<Report>;
  }
}

interface Person {
  name?: string;
  first_name?: string;
  last_name?: string;
  address_1?: string;
  city?: string;
  zip_code?: string;
}

interface ReportInput {
  system_id: string;
  customer_info: Person;
  dealer_info: Person;
  reporter_name: string;
  report_name: string;
  reportType: string;
  preview: boolean;
  notes?: string | null;
}

const addressOf = ({ url }: Cloud, { id, type }: Report) => `${url}/reports/${type}Report-${id}.pdf`;

export default family({
  access: Role.Technician,
  exceptions: { getReportSignedUrl: Role.Installer },

  tables: () => ({ reports: new Table() }),

  queries: {
    getReports: (args: { system_id: string; page?: number; pageSize?: number; orderBy?: string }, call) => {
      const { id } = own(call, call.state.systems, args.system_id, 'System');
      const oldestFirst = call.state.reports.where('system_id', id).filter(({ isPreview }) => !isPreview);
      return page(args.orderBy === 'ASC' ? oldestFirst : oldestFirst.reverse(), args);
    },
    getReportSignedUrl: (
      { reportId = '', job_reportId }: { reportId?: string; job_reportId?: string },
      call,
    ) =>
      job_reportId
        ? jobReportAddress(call, job_reportId)
        : addressOf(call, own(call, call.state.reports, reportId, 'Report')),
  },

  mutations: {
    generateReport: ({ data }: { data: ReportInput }, call) => {
      const system = own(call, call.state.systems, data.system_id, 'System');
      const units = call.state.equipment.where('system_id', system.id);
      if (!call.state.thermostats.where('system_id', system.id).length) {
        throw new Refusal('Report cannot be generated with no thermostats');
      }
      const { customer_info: customer, dealer_info: dealer } = data;
      return call.state.reports.add({
        id: crypto.randomUUID(),
        organization_id: system.organization_id,
        system_id: system.id,
        name: data.report_name,
        type: data.reportType,
        reporter_name: data.reporter_name,
        notes: data.notes ?? '',
        created_at: new Date().toISOString(),
        isPreview: data.preview,
        lines: [
          data.report_name,
          `${data.reportType} report for ${customer.first_name ?? ''} ${customer.last_name ?? ''}`,
          [customer.address_1, customer.city, customer.zip_code].filter(Boolean).join(', '),
          `By ${data.reporter_name}, ${dealer.name ?? ''}`,
          '',
          system.name,
          ...units.map((unit) => `${unit.name}  ${unit.model_number}  ${unit.serial_number ?? ''}`),
          '',
          ...(data.notes ?? '').split('\n'),
        ],
      });
    },
  },

  records: {
    Report: { report_url: (report: Report, call) => addressOf(call, report) },
  },

  routes: {
    '/reports/': ({ path, cloud }) => {
      const report = cloud.state.reports.get(path.match(/Report-(.+)\.pdf$/)?.[1] ?? '');
      return report && { contentType: 'application/pdf', content: pdfOf(report.lines) };
    },
  },
});
