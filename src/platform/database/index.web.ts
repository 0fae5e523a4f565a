import { Asset } from 'expo-asset';
import type { SqlJsStatic } from 'sql.js';
import wasm from 'sql.js/dist/sql-wasm-browser.wasm';
import { repeat } from './repeat';
import type { SettleRequest } from './settle.worker';
import { openMemoryDatabase } from './sqlJs';
import { storedFiles, type StoredChange, type StoredFile } from './storedFiles';
import type { Databases, SqlStatement } from './types';

export type * from './types';

/** The changes are safe already: the file can wait until there are no more for a while. */
const REST = 5_000;

let engine: SqlJsStatic | undefined;
const files = new Map<string, StoredFile>();
const preparations = new Map<string, Promise<void>>();

const engineAddress = () => new URL(Asset.fromModule(wasm).uri, window.location.href).href;
const report = (error: unknown) => console.warn('The browser did not keep a change', error);
/** Without a network the thread's code does not load. The changes are kept beside the file and laid into it later. */
const postpone = (error: unknown) => console.log('The stored database is brought up to date later', error);

async function loadEngine(): Promise<SqlJsStatic> {
  const { default: initSqlJs } = await import('sql.js');
  return initSqlJs({ locateFile: engineAddress });
}

/** Lays the changes into the stored file, on a thread of its own: on the page's, touches would wait. */
async function settle(name: string): Promise<void> {
  const worker = new Worker(new URL('./settle.worker', window.location.href));
  try {
    await new Promise<void>((resolve, reject) => {
      worker.onmessage = ({ data }: MessageEvent<string | undefined>) =>
        data === undefined ? resolve() : reject(new Error(data));
      worker.onerror = ({ message }) => reject(new Error(message));
      worker.postMessage({ name, engine: engineAddress() } satisfies SettleRequest);
    });
  } finally {
    worker.terminate();
  }
}

async function readFile(name: string): Promise<StoredFile> {
  if (await storedFiles.hasChanges(name)) await settle(name).catch(postpone);
  return storedFiles.read(name);
}

async function load(name: string): Promise<void> {
  const [loadedEngine, file] = await Promise.all([loadEngine(), readFile(name)]);
  engine = loadedEngine;
  files.set(name, file);
}

/** Keeps each transaction at once, and settles the file when changes have come to rest. */
function keeper(name: string) {
  let change: StoredChange = [];
  let timer: ReturnType<typeof setTimeout> | undefined;
  return ({ sql, values }: SqlStatement) => {
    if (sql.startsWith('BEGIN')) change = [];
    const last = change.at(-1);
    if (last?.sql === sql) last.runs.push(values);
    else change.push({ sql, runs: [values] });
    if (sql !== 'COMMIT') return;
    storedFiles.addChange(name, change).catch(report);
    clearTimeout(timer);
    timer = setTimeout(() => settle(name).catch(postpone), REST);
  };
}

export const databases: Databases = {
  prepare: (name) => {
    const preparation =
      preparations.get(name) ??
      load(name).catch((error: unknown) => {
        preparations.delete(name);
        throw error;
      });
    preparations.set(name, preparation);
    return preparation;
  },
  open: (name, complete) => {
    const stored = files.get(name);
    if (!engine || !stored) throw new Error(`The database ${name} is opened before it is loaded.`);
    const keep = keeper(name);
    let isKept = false;
    const database = openMemoryDatabase(
      engine,
      stored.bytes,
      (file, isStored) => {
        if (isStored) repeat(stored.changes, file);
        else storedFiles.remove(name).catch(report);
        isKept = true;
        complete(file);
      },
      (statement) => {
        if (isKept) keep(statement);
      },
    );
    files.delete(name);
    return database;
  },
};
