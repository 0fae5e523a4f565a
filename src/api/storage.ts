import { keyValue } from '@/platform/keyValue';

/** What the app remembers between runs: texts by key. All features share the keys. */
export const KeyValueStorage = {
  getItem: (key: string): Promise<string | null> => keyValue.get(key),
  /** Anything but a text is stored as its JSON text; the reader parses it. */
  setItem: (key: string, value: unknown): Promise<void> =>
    keyValue.set(key, typeof value === 'string' ? value : JSON.stringify(value)),
  deleteItem: (key: string): Promise<void> => keyValue.remove(key),
};
