/** The two ends of the line between this page and the app that shows it. */
import type { PartialDatamap } from '@/datamap';

export interface Told {
  datamap?: PartialDatamap;
  mayEdit?: boolean;
}

/** How one generation of the app's messages reads: each is a JSON text of a type and data. */
export interface Dialect {
  /** What a message of each type tells. */
  told: Record<string, (data: unknown) => Told>;
  changesType: string;
  /** Says that the page listens. */
  readyType?: string;
}

interface Host {
  postMessage(text: string): void;
}

declare global {
  interface Window {
    ReactNativeWebView?: Host;
  }
}

export function connect({ told, changesType, readyType }: Dialect, listen: (news: Told) => void) {
  const host = window.ReactNativeWebView ?? {
    postMessage: (text) => window.parent.postMessage(text, location.origin),
  };
  window.addEventListener('message', ({ data: text }) => {
    if (typeof text !== 'string') return;
    try {
      const { type, data } = JSON.parse(text) as { type: string; data: unknown };
      listen(told[type]?.(data) ?? {});
    } catch {
      // Not from the app.
    }
  });
  if (readyType) host.postMessage(JSON.stringify({ type: readyType }));
  return (changes: PartialDatamap) => host.postMessage(JSON.stringify({ type: changesType, data: changes }));
}
