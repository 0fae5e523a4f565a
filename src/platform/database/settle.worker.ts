import initSqlJs from 'sql.js';
import { repeat } from './repeat';
import { openMemoryDatabase } from './sqlJs';
import { storedFiles } from './storedFiles';
import type { Database } from './types';

export interface SettleRequest {
  name: string;
  /** The address of the engine. */
  engine: string;
}

/** Writes a file anew, with the changes that stand beside it. */
async function settle({ name, engine }: SettleRequest): Promise<void> {
  const loadedEngine = await initSqlJs({ locateFile: () => engine });
  // Another tab's worker would write an older file over this one.
  await navigator.locks.request(name, async () => {
    const { bytes, changes, keys } = await storedFiles.read(name);
    if (keys.length === 0) return;
    const complete = (file: Database) => repeat(changes, file);
    const file = openMemoryDatabase(loadedEngine, bytes, complete, () => undefined);
    // Refilled tables leave more room than they take, and the page copies all of it when it opens the file.
    file.run('VACUUM');
    await storedFiles.write(name, file.bytes(), keys);
  });
}

/** Answers with what went wrong, if anything did. */
self.onmessage = ({ data }: MessageEvent<SettleRequest>) =>
  settle(data).then(
    () => self.postMessage(undefined),
    (failure: unknown) => self.postMessage(String(failure)),
  );
