import { getSignedUrl } from '@/api/services/reportFiles';
import { files } from '@/platform/files';
import { obtainReport, shareReportFile } from './reportFiles';

jest.mock('@/api/services/reportFiles', () => ({
  ...jest.requireActual('@/api/services/reportFiles'),
  getSignedUrl: jest.fn(),
}));
jest.mock('@/platform/files', () => ({
  files: {
    pathOf: (name: string) => `/cache/${name}`,
    exists: jest.fn(async () => false),
    download: jest.fn(async () => {}),
    publish: jest.fn(async () => {}),
    share: jest.fn(async () => ({ dismissed: true })),
  },
}));

const id = '0a7b4241-15dc-4c67-9003-bba6c151381f';
const report = { id, name: 'Check' };
const owner = { first_name: 'Ada', last_name: 'Hart', systemName: 'Main floor' };
const path = `/cache/Check-Ada-Hart-Main floor-03-05-2025-${id}.pdf`;

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers({ now: new Date(2025, 2, 5, 23, 30) });
  jest.mocked(getSignedUrl).mockResolvedValue({ data: { getReportSignedUrl: 'https://reports/1' } });
});
afterEach(() => jest.useRealTimers());

test('a report is downloaded and put among the downloads once a day', async () => {
  jest.mocked(files.publish).mockRejectedValue(new Error('No space'));
  await expect(obtainReport(report, owner)).resolves.toBe(path);
  expect(files.download).toHaveBeenCalledWith('https://reports/1', path);
  expect(files.publish).toHaveBeenCalledWith(path);
  jest.mocked(files.exists).mockResolvedValueOnce(true);
  await expect(obtainReport(report, owner)).resolves.toBe(path);
  expect(files.download).toHaveBeenCalledTimes(1);
  expect(files.publish).toHaveBeenCalledTimes(1);
});

test('without an address, or when its download breaks off, there is no report', async () => {
  jest.mocked(files.download).mockRejectedValueOnce(new Error('broken'));
  await expect(obtainReport(report, owner)).rejects.toThrow('broken');
  jest.mocked(getSignedUrl).mockResolvedValue({ data: { getReportSignedUrl: '' } });
  await expect(obtainReport(report, owner)).rejects.toThrow();
  expect(files.download).toHaveBeenCalledTimes(1);
  expect(files.publish).not.toHaveBeenCalled();
});

test('what is shared bears no identifier', async () => {
  await expect(shareReportFile(path, 'Homeowner Report')).resolves.toEqual({ success: false });
  const name = 'Check-Ada-Hart-Main floor-03-05-2025.pdf';
  expect(files.share).toHaveBeenCalledWith(expect.objectContaining({ path, name }));
});
