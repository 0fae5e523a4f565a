import { Platform } from 'react-native';
import ReactNativeBlobUtil from 'react-native-blob-util';
import Share from 'react-native-share';
import { type Files, cancelled } from './types';

export type * from './types';

const { fs } = ReactNativeBlobUtil;
const FILE = 'file://';

const remove = async (path: string) => {
  if (await fs.exists(path)) await fs.unlink(path);
};

/** In parts, as a call takes only so many arguments. */
function base64Of(content: Uint8Array): string {
  let text = '';
  for (let from = 0; from < content.length; from += 8192) {
    text += String.fromCharCode(...content.subarray(from, from + 8192));
  }
  return btoa(text);
}

/**
 * The address of a file that other apps can open. On Android they reach only the shared downloads and the app's
 * cache. Names may hold signs that mean something in an address, such as "#".
 */
async function withinReach(address: string): Promise<string> {
  if (!address.startsWith(FILE)) return address;
  let path = address.slice(FILE.length);
  const { DownloadDir, CacheDir } = fs.dirs;
  if (Platform.OS === 'android' && ![DownloadDir, CacheDir].some((folder) => path.startsWith(`${folder}/`))) {
    const copy = `${CacheDir}${path.slice(path.lastIndexOf('/'))}`;
    await fs.cp(path, copy);
    path = copy;
  }
  return FILE + path.split('/').map(encodeURIComponent).join('/');
}

export const files: Files = {
  reportFolder: () => (Platform.OS === 'android' ? fs.dirs.DownloadDir : fs.dirs.DocumentDir),
  documentFolder: () => fs.dirs.DocumentDir,
  exists: (path) => fs.exists(path),
  async write(path, content) {
    await fs.writeFile(path, base64Of(content), 'base64');
  },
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
    const url = await withinReach(options.url);
    const answer = await Share.open({ ...options, url, failOnCancel: false });
    return { dismissed: Boolean(answer?.dismissedAction) };
  },
};
