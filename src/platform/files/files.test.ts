import ReactNativeBlobUtil from 'react-native-blob-util';
import { files } from '.';

jest.mock('react-native-share', () => ({}));
jest.mock('react-native-blob-util', () => {
  const fetch = jest.fn();
  return { __esModule: true, default: { config: () => ({ fetch }), fs: { unlink: jest.fn() } } };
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
