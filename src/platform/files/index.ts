import { Platform } from 'react-native';
import ReactNativeBlobUtil from 'react-native-blob-util';
import Share from 'react-native-share';
import { cancelled, type Files, PDF_START, requirePdf, safeName } from './types';

export type * from './types';

const { fs, MediaCollection } = ReactNativeBlobUtil;

const PDF = 'application/pdf';
const types: Record<string, string> = {
  pdf: PDF,
  png: 'image/png',
  xlsx: 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
};

/** How long a report may be on its way: Android would wait for a lost one without end. */
const PATIENCE = 120_000;

const nameOf = (path: string) => path.slice(path.lastIndexOf('/') + 1);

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

export const files: Files = {
  pathOf: (name) => `${fs.dirs.CacheDir}/${safeName(name)}`,
  exists: (path) => fs.exists(path),
  async write(path, content) {
    await fs.writeFile(path, base64Of(content), 'base64');
  },
  remove,
  download(address, path) {
    // The app may be ended meanwhile: what lies at the path is whole.
    const part = `${path}.part`;
    const request = ReactNativeBlobUtil.config({ path: part }).fetch('GET', address);
    const timer = setTimeout(() => request.cancel(), PATIENCE);
    let isStopped = false;
    const arrival = async () => {
      try {
        const { status } = (await request).info();
        if (status >= 400) throw new Error(`Request failed with status code ${status}`);
        const content: string = await fs.readFile(part, 'base64');
        requirePdf(atob(content.slice(0, 4 * Math.ceil(PDF_START / 3))));
        await remove(path);
        await fs.mv(part, path);
      } catch (failure) {
        await remove(part).catch(() => undefined);
        throw isStopped ? cancelled() : failure;
      } finally {
        clearTimeout(timer);
      }
    };
    return Object.assign(arrival(), {
      cancel: () => {
        isStopped = true;
        void request.cancel();
      },
    });
  },
  async publish(path) {
    if (Platform.OS !== 'android' || Platform.Version < 29) return;
    const description = { name: nameOf(path), parentFolder: '', mimeType: PDF };
    await MediaCollection.copyToMediaStore(description, 'Download', path);
  },
  async share({ title, subject, path, name }) {
    // Android's other apps read only what lies in the cache, and only after this is over: the copy stays until the next.
    const folder = `${fs.dirs.CacheDir}/shared`;
    const copy = safeName(name);
    await remove(folder);
    await fs.mkdir(folder);
    await fs.cp(path, `${folder}/${copy}`);
    const answer = await Share.open({
      title,
      subject,
      url: `file://${encodeURI(folder)}/${encodeURIComponent(copy)}`,
      type: types[copy.slice(copy.lastIndexOf('.') + 1)],
      failOnCancel: false,
    });
    return { dismissed: Boolean(answer?.dismissedAction) };
  },
};
