import type { ListingFilterValue } from '@/api/documents/schema.generated';
import { StringConstants } from '@/constants/strings';
import { keyValue } from '@/platform/keyValue';

/** What the app remembers between runs: texts by key. All features share the keys. */
export const KeyValueStorage = {
  getItem: (key: string): Promise<string | null> => keyValue.get(key),
  /** Anything but a text is stored as its JSON text; the reader parses it. */
  setItem: (key: string, value: unknown): Promise<void> =>
    keyValue.set(key, typeof value === 'string' ? value : JSON.stringify(value)),
  deleteItem: (key: string): Promise<void> => keyValue.remove(key),
};

/** The list that a stored text holds; none when it holds anything else. */
export function listIn(text: string | null): unknown[] | undefined {
  try {
    const value: unknown = JSON.parse(text ?? 'null');
    return Array.isArray(value) ? value : undefined;
  } catch {
    return undefined;
  }
}

const isFilterWord = (word: unknown): word is ListingFilterValue =>
  typeof word === 'string' && Object.hasOwn(StringConstants.CustomizeSettings.DisplayOptions, word);

/** The filter of a listing that a stored text holds. A word of an older app would make the cloud refuse the whole list. */
export const filterIn = (text: string | null): ListingFilterValue[] | undefined =>
  listIn(text)?.filter(isFilterWord);
