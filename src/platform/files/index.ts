import { Platform } from 'react-native';
import ReactNativeBlobUtil from 'react-native-blob-util';
import Share from 'react-native-share';
import { type Files, cancelled } from './types';

export type * from './types';

const { fs } = ReactNativeBlobUtil;

const remove = async (path: string) => {
  if (await fs.exists(path)) await fs.unlink(path);
};

export const files: Files = {
  reportFolder: () => (Platform.OS === 'android' ? fs.dirs.DownloadDir : fs.dirs.DocumentDir),
  documentFolder: () => fs.dirs.DocumentDir,
  exists: (path) => fs.exists(path),
  async copy(from, to) {
    await remove(to);
    await fs.cp(from, to);
  },
  remove,
  download(address, path) {
    const addAndroidDownloads = {
      useDownloadManager: true,
      notification: true,
      mime: 'application/pdf',
      path,
    };
    const request = ReactNativeBlobUtil.config({
      fileCache: true,
      path,
      ...(Platform.OS === 'android' && { addAndroidDownloads }),
    }).fetch('GET', address);

    let stopped = false;
    const saved = request.then(
      async (response) => {
        const { status } = response.info();
        if (!(status >= 400)) return response;
        // What was saved is the server's refusal, which a later visit would take for the report.
        await ReactNativeBlobUtil.fs.unlink(path);
        throw new Error(`Request failed with status code ${status}`);
      },
      (failure) => {
        throw stopped ? cancelled() : failure;
      },
    );
    return Object.assign(saved, {
      cancel: () => {
        stopped = true;
        request.cancel();
      },
    });
  },
  async share(options) {
    const answer = await Share.open({ ...options, failOnCancel: false });
    return { dismissed: Boolean(answer?.dismissedAction) };
  },
};
