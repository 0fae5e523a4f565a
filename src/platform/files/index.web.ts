import { saved } from './saved';
import { type Files, cancelled } from './types';

export type * from './types';

const nameOf = (path: string) => path.slice(path.lastIndexOf('/') + 1);

/** Hands a file over through the browser's own downloads. */
function saveWithBrowser(file: File) {
  const link = document.createElement('a');
  link.href = URL.createObjectURL(file);
  link.download = file.name;
  link.click();
  URL.revokeObjectURL(link.href);
}

export const files: Files = {
  reportFolder: () => '/reports',
  documentFolder: () => '/documents',
  exists: async (path) => saved.has(path),
  write: async (path, content) => void saved.set(path, new Blob([new Uint8Array(content)])),
  async copy(from, to) {
    const content = saved.get(from);
    if (!content) throw new Error('There is no such file');
    saved.set(to, content);
  },
  remove: async (path) => void saved.delete(path),
  download(address, path) {
    const stop = new AbortController();
    const arrival = async () => {
      const response = await fetch(address, { signal: stop.signal });
      if (!response.ok) throw new Error(`Request failed with status code ${response.status}`);
      saved.set(path, await response.blob());
      return { path: () => path };
    };
    const result = arrival().catch((failure) => {
      throw stop.signal.aborted ? cancelled() : failure;
    });
    return Object.assign(result, { cancel: () => stop.abort() });
  },
  async share({ title, subject, url }) {
    const path = url.replace('file://', '');
    const content = saved.get(path);
    if (!content) throw new Error('There is no such file');
    const file = new File([content], nameOf(path), { type: content.type });
    if (!navigator.canShare?.({ files: [file] })) {
      saveWithBrowser(file);
      return { dismissed: false };
    }
    try {
      await navigator.share({ title, text: subject, files: [file] });
      return { dismissed: false };
    } catch (failure) {
      if ((failure as Error).name === 'AbortError') return { dismissed: true };
      throw failure;
    }
  },
};
