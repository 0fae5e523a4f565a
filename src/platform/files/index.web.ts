import { saved } from './saved';
import { cancelled, type Files, PDF_START, requirePdf, safeName } from './types';

export type * from './types';

/** Hands a file over through the browser's own downloads. */
function saveWithBrowser(file: File) {
  const link = document.createElement('a');
  link.href = URL.createObjectURL(file);
  link.download = file.name;
  link.click();
  URL.revokeObjectURL(link.href);
}

export const files: Files = {
  pathOf: (name) => `/${safeName(name)}`,
  exists: async (path) => saved.has(path),
  write: async (path, content) => void saved.set(path, new Blob([new Uint8Array(content)])),
  remove: async (path) => void saved.delete(path),
  download(address, path) {
    const stop = new AbortController();
    const arrival = async () => {
      const response = await fetch(address, { signal: stop.signal });
      if (!response.ok) throw new Error(`Request failed with status code ${response.status}`);
      const content = await response.blob();
      requirePdf(await content.slice(0, PDF_START).text());
      saved.set(path, content);
    };
    const result = arrival().catch((failure) => {
      throw stop.signal.aborted ? cancelled() : failure;
    });
    return Object.assign(result, { cancel: () => stop.abort() });
  },
  // A page reaches the browser's downloads only by a press that shares.
  publish: async () => undefined,
  async share({ title, subject, path, name }) {
    const content = saved.get(path);
    if (!content) throw new Error('There is no such file');
    const file = new File([content], safeName(name), { type: content.type });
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
