/*
 * Stores the service reports of systems and serves each as a PDF that is rendered when its address
 * is fetched. The seed and generateReport add rows, and getReports lists them without the
 * previews. A row holds the customer and dealer details given at its creation, while the devices
 * and the system's name are read from the live tables at rendering, so an old report shows the
 * present equipment. fileAddress writes the id into the file name and the route reads it back, so
 * the two patterns have to change together.
 */
import { type Cloud, type State, Refusal, Role, family, own, page } from '../engine/family';
import { Table } from '../engine/table';
import { northwind } from '../fixtures/homes';
import { pdfOf } from '../fixtures/pdf';
import { states } from '../fixtures/regions';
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
  customer: Person;
  dealer: Person;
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
  phone_number?: string;
  email?: string;
  website?: string;
  address_1?: string;
  address_2?: string;
  city?: string;
  state_id?: string;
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

/**
 * Milliseconds in a day, which turn a visit's days into a date: 12 days are 1,036,800,000 ms
 * before the start.
 */
const DAY = 86_400_000;

/** Earlier visits to one home, with the days since. */
const visits: [daysAgo: number, type: string, name: string, notes?: string][] = [
  [1460, 'Commissioning', 'New installation', 'Line set flushed and pressure tested at 500 psi'],
  [1459, 'Homeowner', 'Your new air conditioner'],
  [1090, 'Homeowner', 'Spring check'],
  [905, 'Homeowner', 'Filter service'],
  [724, 'Homeowner', 'Spring check'],
  [540, 'Commissioning', 'New air handler', 'Blower replaced under warranty'],
  [360, 'Homeowner', 'Spring check'],
  [171, 'Homeowner', 'Filter service'],
  [12, 'Homeowner', 'Spring check', 'Charge is good\nNext filter change in three months'],
];

/**
 * Type "Homeowner" and id "abc" give "/reports/HomeownerReport-abc.pdf" behind the cloud's url.
 * The route relies on "Report-" standing right before the id.
 */
const fileAddress = ({ url }: Cloud, { id, type }: Report) => `${url}/reports/${type}Report-${id}.pdf`;

/**
 * Missing parts drop out before the joining, so no stray comma or space remains: street, city and
 * state without a second line or zip code give three parts and two commas. A state_id that the
 * fixtures don't know drops out likewise.
 */
const placeOf = ({ address_1, address_2, city, state_id, zip_code }: Person) => {
  const state = states.find(({ id }) => id === state_id);
  const region = [state?.short_code, zip_code].filter(Boolean).join(' ');
  return [address_1, address_2, city, region].filter(Boolean).join(', ');
};

/**
 * Customer and dealer are split off first, so that `report` holds the report's own fields alone.
 * Devices are looked up by system, thermostats before equipment.
 */
function linesOf({ customer, dealer, ...report }: Report, state: State): string[] {
  const devices = [
    ...state.thermostats
      .where('system_id', report.system_id)
      .map(({ serial_number }) => `Thermostat: Serial number ${serial_number}`),
    ...state.equipment
      .where('system_id', report.system_id)
      .map((unit) => `${unit.name}: ${unit.model_number}, serial number ${unit.serial_number ?? '--'}`),
  ];
  // The closing filter drops lines where nothing but spaces follows a last colon, so a label
  // without a value disappears: "Phone: " goes, "Phone: 555" stays. The heading for notes is added
  // together with its lines and is absent when there are none.
  return [
    report.name,
    `Report: ${report.type}`,
    `Created: ${report.created_at.slice(0, 10)}`,
    `Created by: ${report.reporter_name}`,
    '# Homeowner',
    `Name: ${customer.first_name ?? ''} ${customer.last_name ?? ''}`,
    `Address: ${placeOf(customer)}`,
    `# ${dealer.name ?? 'Dealer'}`,
    `Phone: ${dealer.phone_number ?? ''}`,
    `Email: ${dealer.email ?? ''}`,
    `Address: ${placeOf(dealer)}`,
    `# ${state.systems.get(report.system_id)?.name ?? 'System'}`,
    ...devices,
    ...(report.notes ? ['# Notes', ...report.notes.split('\n')] : []),
  ].filter((line) => !/: +$/.test(line));
}

export default family({
  access: Role.Technician,
  exceptions: { getReportSignedUrl: Role.Installer },

  tables: () => ({ reports: new Table() }),

  // Dates count back from the cloud's start, so the visits keep their age whenever it runs. The
  // index gives a fixed id, visit 3 ending in 000000000003, and the list runs from oldest to
  // newest, which is the order that getReports expects.
  seed: ({ reports, startedAt }) =>
    visits.forEach(([daysAgo, type, name, notes = ''], index) =>
      reports.add({
        id: `00000000-0000-4000-8000-${String(index).padStart(12, '0')}`,
        organization_id: northwind,
        system_id: 'system-6-1-1',
        name,
        type,
        reporter_name: 'Olivia Owner',
        notes,
        created_at: new Date(startedAt - daysAgo * DAY).toISOString(),
        isPreview: false,
        customer: {
          first_name: 'Walter',
          last_name: 'Nguyen',
          address_1: '611 Bayshore Dr',
          city: 'Pasadena',
          state_id: 'state-us-tx',
        },
        dealer: {
          name: 'Northwind Comfort',
          phone_number: '+1 (713) 555-0100',
          email: 'service@northwind.example',
        },
      }),
    ),

  queries: {
    getReports: (args: { system_id: string; page?: number; pageSize?: number; orderBy?: string }, call) => {
      const { id } = own(call, call.state.systems, args.system_id, 'System');
      // No sorting happens here: the name holds as long as the table returns rows in the order of
      // their adding, with later reports added at the present time.
      const oldestFirst = call.state.reports.where('system_id', id).filter(({ isPreview }) => !isPreview);
      // Any orderBy other than "ASC", or none, gives the newest first. reverse works in place, but
      // on the array that filter has just made, so the table's own order isn't touched.
      return page(args.orderBy === 'ASC' ? oldestFirst : oldestFirst.reverse(), args);
    },
    // The id of a job report wins when both are given, and its address then comes from the family
    // of job reports.
    getReportSignedUrl: (
      { reportId = '', job_reportId }: { reportId?: string; job_reportId?: string },
      call,
    ) =>
      job_reportId
        ? jobReportAddress(call, job_reportId)
        : fileAddress(call, own(call, call.state.reports, reportId, 'Report')),
  },

  mutations: {
    // The organization is taken from the system, not from the input. A preview is stored like any
    // other report, because the route can render only what it finds in the table.
    generateReport: ({ data }: { data: ReportInput }, call) => {
      const system = own(call, call.state.systems, data.system_id, 'System');
      // The field showReports of a system tests the same condition, so a client that goes by it
      // doesn't meet this refusal.
      if (!call.state.thermostats.where('system_id', system.id).length) {
        throw new Refusal('Report cannot be generated with no thermostats');
      }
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
        customer: data.customer_info,
        dealer: data.dealer_info,
      });
    },
    deleteReport: ({ id }: { id: string }, call) => {
      own(call, call.state.reports, id, 'Report');
      call.state.reports.remove(id);
      return id;
    },
  },

  records: {
    Report: { report_url: (report: Report, call) => fileAddress(call, report) },
  },

  routes: {
    '/reports/': ({ path, cloud }) => {
      // Takes what stands between "Report-" and ".pdf", the id that fileAddress wrote. An id
      // without a report gives undefined in place of a file.
      const report = cloud.state.reports.get(path.match(/Report-(.+)\.pdf$/)?.[1] ?? '');
      return report && { contentType: 'application/pdf', content: pdfOf(linesOf(report, cloud.state)) };
    },
  },
});
