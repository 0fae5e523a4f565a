import type { ReportInput } from '@/api/documents/schema.generated';
import { ReportService, SystemService } from '@/api/services';
import { GraphqlFailure } from '@/platform/graphql';
import { createReport } from './createReport';

const input = {
  system_id: 'system-1',
  report_name: 'Spring check',
  reportType: 'Homeowner',
  reporter_name: 'Ada',
  notes: '',
  customer_info: { last_name: 'Hart' },
} as ReportInput;

const listed = (id: string) => ({
  id,
  name: 'Spring check',
  type: 'Homeowner',
  reporter_name: 'Ada',
  notes: null,
  report_url: null,
  created_at: '',
});

const lost = new GraphqlFailure([{ message: 'Network request failed' }]);
let cloud: ReturnType<typeof listed>[];
let isReachable: boolean;
let generate: jest.SpyInstance;

beforeEach(() => {
  // Last year's report reads the same.
  cloud = [listed('earlier')];
  isReachable = true;
  jest.spyOn(ReportService, 'getReports').mockImplementation(async () => {
    if (!isReachable) throw lost;
    return { page: 1, pageSize: 7, count: cloud.length, totalPages: 1, items: [...cloud] };
  });
  generate = jest.spyOn(SystemService, 'generateReport').mockImplementation(async () => {
    const report = listed(`new ${cloud.length}`);
    cloud.unshift(report);
    return report;
  });
});

test.each([
  ['is not made twice', input, ['new', 'earlier']],
  [
    'is made anew for another homeowner',
    { ...input, customer_info: { last_name: 'Harte' } } as ReportInput,
    ['new 2', 'new', 'earlier'],
  ],
])('a report whose answer was lost %s', async (_case, repeated, reports) => {
  generate.mockImplementationOnce(async () => {
    cloud.unshift(listed('new'));
    isReachable = false;
    throw lost;
  });
  await expect(createReport(input)).rejects.toBe(lost);
  isReachable = true;
  await createReport(repeated);
  expect(cloud.map(({ id }) => id)).toEqual(reports);
});

test('one that never arrived, or has another name by now, is made', async () => {
  generate.mockRejectedValueOnce(lost);
  await expect(createReport(input)).rejects.toBe(lost);
  await createReport(input);
  expect(cloud).toHaveLength(2);
  await createReport({ ...input, report_name: 'Autumn check' });
  expect(cloud).toHaveLength(3);
});
