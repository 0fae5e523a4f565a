import { KeyValueStorage } from '@/api/storage';

/** What is kept on the phone under a key, unless it is missing or damaged. */
export async function readStored<Value extends object>(key: string): Promise<Value | undefined> {
  try {
    const value: unknown = JSON.parse((await KeyValueStorage.getItem(key)) ?? 'null');
    return typeof value === 'object' && value !== null ? (value as Value) : undefined;
  } catch {
    return undefined;
  }
}
