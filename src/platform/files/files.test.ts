import { Platform } from 'react-native';
import ReactNativeBlobUtil from 'react-native-blob-util';
import Share from 'react-native-share';
import { files } from '.';

jest.mock('react-native-share', () => ({ __esModule: true, default: { open: jest.fn(async () => ({})) } }));
jest.mock('react-native-blob-util', () => {
  const fetch = jest.fn();
  const dirs = { CacheDir: '/cache', DownloadDir: '/downloads' };
  return {
    __esModule: true,
    default: { config: () => ({ fetch }), fs: { dirs, unlink: jest.fn(), cp: jest.fn() } },
  };
});

const answer = (task: object) =>
  jest.mocked(ReactNativeBlobUtil.config({}).fetch).mockReturnValue(task as never);

test('a refused download fails and leaves no file that looks like the report', async () => {
  answer(Promise.resolve({ info: () => ({ status: 403 }), path: () => '/a.pdf' }));
  await expect(files.download('https://reports', '/a.pdf')).rejects.toThrow('status code 403');
  expect(ReactNativeBlobUtil.fs.unlink).toHaveBeenCalledWith('/a.pdf');
});

test('a cancelled download fails by that name, another failure as it is', async () => {
  const broken = new Error('No space');
  let stop = () => {};
  const task = new Promise((_resolve, reject) => (stop = () => reject(new Error('canceled'))));
  answer(Object.assign(task, { cancel: () => stop() }));
  const download = files.download('https://reports', '/a.pdf');
  download.cancel();
  await expect(download).rejects.toMatchObject({ name: 'DownloadCancelled' });

  answer(Promise.reject(broken));
  await expect(files.download('https://reports', '/a.pdf')).rejects.toBe(broken);
});

test("on Android a file of the app's own is shared from where other apps can read it, whatever its name", async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const share = (url: string) => files.share({ title: '', subject: '', url });
  await share('file:///documents/Unit #2.xlsx');
  expect(ReactNativeBlobUtil.fs.cp).toHaveBeenCalledWith('/documents/Unit #2.xlsx', '/cache/Unit #2.xlsx');
  await share('file:///downloads/50%.pdf');
  const shared = jest.mocked(Share.open).mock.calls.map(([{ url }]) => url);
  expect(shared).toEqual(['file:///cache/Unit%20%232.xlsx', 'file:///downloads/50%25.pdf']);
});
