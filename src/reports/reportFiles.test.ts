import { getSignedUrl } from '@/api/services/reportFiles';
import { files } from '@/platform/files';
import { obtainReport, shareReportFile } from './reportFiles';

jest.mock('@/api/services/reportFiles', () => ({
  ...jest.requireActual('@/api/services/reportFiles'),
  getSignedUrl: jest.fn(),
}));
jest.mock('@/platform/files', () => ({
  files: {
    reportFolder: () => '/downloads',
    documentFolder: () => '/documents',
    exists: jest.fn(async () => false),
    download: jest.fn(async () => ({})),
    copy: jest.fn(async () => {}),
    remove: jest.fn(async () => {}),
    share: jest.fn(async () => ({ dismissed: true })),
  },
}));

const id = '0a7b4241-15dc-4c67-9003-bba6c151381f';
const report = { id, name: '../Check 1/2' };
const owner = { first_name: 'Ada', last_name: 'Hart', systemName: 'Main/floor' };
const path = `/downloads/.. Check 1 2-Ada-Hart-Main floor-03-05-2025-${id}.pdf`;

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers({ now: new Date(2025, 2, 5, 23, 30) });
  jest.mocked(getSignedUrl).mockResolvedValue({ data: { getReportSignedUrl: 'https://reports/1' } });
});
afterEach(() => jest.useRealTimers());

test('a report is downloaded once a day, into its own folder whatever the names hold', async () => {
  await expect(obtainReport(report, owner)).resolves.toBe(path);
  expect(files.download).toHaveBeenCalledWith('https://reports/1', path);
  jest.mocked(files.exists).mockResolvedValueOnce(true);
  await expect(obtainReport(report, owner)).resolves.toBe(path);
  expect(files.download).toHaveBeenCalledTimes(1);
});

test('a download that breaks off leaves nothing, and without an address there is none', async () => {
  jest.mocked(files.download).mockRejectedValueOnce(new Error('broken'));
  await expect(obtainReport(report, owner)).rejects.toThrow('broken');
  expect(files.remove).toHaveBeenCalledWith(path);
  jest.mocked(getSignedUrl).mockResolvedValue({ data: { getReportSignedUrl: '' } });
  await expect(obtainReport(report, owner)).rejects.toThrow();
  expect(files.download).toHaveBeenCalledTimes(1);
});

test('what is shared bears no identifier and goes afterwards; the download stays', async () => {
  const copy = '/documents/.. Check 1 2-Ada-Hart-Main floor-03-05-2025.pdf';
  await expect(shareReportFile(path, 'Homeowner Report')).resolves.toEqual({ success: false });
  expect(files.share).toHaveBeenCalledWith(expect.objectContaining({ url: `file://${copy}` }));
  expect(jest.mocked(files.remove).mock.calls).toEqual([[copy]]);

  jest.mocked(files.copy).mockRejectedValueOnce(new Error('No space'));
  await shareReportFile(path, 'Homeowner Report');
  expect(files.share).toHaveBeenLastCalledWith(expect.objectContaining({ url: `file://${path}` }));
  expect(files.remove).toHaveBeenCalledTimes(1);
});
