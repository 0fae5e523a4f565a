import { Platform } from 'react-native';
import ReactNativeBlobUtil from 'react-native-blob-util';
import Share from 'react-native-share';
import { files } from '.';

jest.mock('react-native-share', () => ({ __esModule: true, default: { open: jest.fn(async () => ({})) } }));
jest.mock('react-native-blob-util', () => {
  const fetch = jest.fn();
  const calls = ['exists', 'unlink', 'mkdir', 'cp', 'mv', 'readFile'];
  const fs = Object.fromEntries(calls.map((name) => [name, jest.fn(async () => true)]));
  return {
    __esModule: true,
    default: {
      config: () => ({ fetch }),
      fs: { ...fs, dirs: { CacheDir: '/cache' } },
      MediaCollection: { copyToMediaStore: jest.fn() },
    },
  };
});

const { config, fs, MediaCollection } = ReactNativeBlobUtil;

const answer = (task: object) => jest.mocked(config({}).fetch).mockReturnValue(task as never);
const arrives = (status: number, content: string) => {
  answer(Promise.resolve({ info: () => ({ status }) }));
  jest.mocked(fs.readFile).mockResolvedValue(btoa(content));
};

test('only a whole PDF is kept: neither a refusal nor the page of a network that wants a sign-in', async () => {
  const download = () => files.download('https://reports', '/cache/a.pdf');
  arrives(200, `%PDF-1.7 ${'text '.repeat(1000)}`);
  await download();
  expect(jest.mocked(fs.mv).mock.calls).toEqual([['/cache/a.pdf.part', '/cache/a.pdf']]);
  jest.mocked(fs.unlink).mockClear();
  arrives(403, '%PDF-1.7');
  await expect(download()).rejects.toThrow('status code 403');
  arrives(200, '<!doctype html>');
  await expect(download()).rejects.toThrow('no PDF');
  expect(jest.mocked(fs.unlink).mock.calls).toEqual([['/cache/a.pdf.part'], ['/cache/a.pdf.part']]);
  expect(fs.mv).toHaveBeenCalledTimes(1);
});

test('a cancelled download fails by that name, another failure as it is, and a lost answer after a while', async () => {
  const broken = new Error('No space');
  let stop = () => {};
  const task = new Promise((_resolve, reject) => (stop = () => reject(new Error('canceled'))));
  answer(Object.assign(task, { cancel: () => stop() }));
  const download = files.download('https://reports', '/a.pdf');
  download.cancel();
  await expect(download).rejects.toMatchObject({ name: 'DownloadCancelled' });

  jest.useFakeTimers();
  answer(
    Object.assign(new Promise((_resolve, reject) => (stop = () => reject(broken))), { cancel: () => stop() }),
  );
  const lost = expect(files.download('https://reports', '/a.pdf')).rejects.toBe(broken);
  await jest.advanceTimersByTimeAsync(120_000);
  await lost;
  jest.useRealTimers();

  answer(Promise.reject(broken));
  await expect(files.download('https://reports', '/a.pdf')).rejects.toBe(broken);
});

test('names keep no sign that leads elsewhere or ends an address, and a shared copy outlives the sharing', async () => {
  expect(files.pathOf('../Unit #2: 50%?.pdf')).toBe('/cache/.. Unit  2  50  .pdf');
  jest.mocked(fs.unlink).mockClear();
  await files.share({ title: '', subject: '', path: '/cache/a.xlsx', name: "O'Neill #2.xlsx" });
  expect(fs.cp).toHaveBeenCalledWith('/cache/a.xlsx', "/cache/shared/O'Neill  2.xlsx");
  const { url, type } = jest.mocked(Share.open).mock.lastCall![0];
  expect(url).toBe("file:///cache/shared/O'Neill%20%202.xlsx");
  expect(type).toMatch('spreadsheet');
  expect(jest.mocked(fs.unlink).mock.calls).toEqual([['/cache/shared']]);
});

test("a report is put among Android's downloads where the phone lets every app do so", async () => {
  for (const [system, version] of [
    ['ios', '18'],
    ['android', 28],
    ['android', 35],
  ] as const) {
    jest.replaceProperty(Platform, 'OS', system);
    jest.spyOn(Platform, 'Version', 'get').mockReturnValue(version as number);
    await files.publish('/cache/Check.pdf');
  }
  const file = { name: 'Check.pdf', parentFolder: '', mimeType: 'application/pdf' };
  expect(jest.mocked(MediaCollection.copyToMediaStore).mock.calls).toEqual([
    [file, 'Download', '/cache/Check.pdf'],
  ]);
});
