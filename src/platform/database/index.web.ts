import { Asset } from 'expo-asset';
import type { SqlJsStatic } from 'sql.js';
import { storedFiles } from './storedFiles';
import { openMemoryDatabase } from './sqlJs';
import type { Databases } from './types';

export type * from './types';

const SAVE_DELAY = 250;

let engine: SqlJsStatic | undefined;
let files = new Map<string, Uint8Array>();
let preparation: Promise<void> | undefined;

async function loadEngine(): Promise<SqlJsStatic> {
  const [{ default: initSqlJs }, { default: wasm }] = await Promise.all([
    import('sql.js'),
    import('sql.js/dist/sql-wasm-browser.wasm'),
  ]);
  return initSqlJs({ locateFile: () => Asset.fromModule(wasm).uri });
}

async function load(): Promise<void> {
  [engine, files] = await Promise.all([loadEngine(), storedFiles.readAll()]);
}

/** Saves soon after a change, and at once when the page is about to go. */
function backgroundSaver(save: () => void) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const saveNow = () => {
    if (timer === undefined) return;
    clearTimeout(timer);
    timer = undefined;
    save();
  };
  document.addEventListener('visibilitychange', saveNow);
  window.addEventListener('pagehide', saveNow);
  return () => {
    timer ??= setTimeout(saveNow, SAVE_DELAY);
  };
}

export const databases: Databases = {
  prepare: () => {
    preparation ??= load().catch((error: unknown) => {
      preparation = undefined;
      throw error;
    });
    return preparation;
  },
  open: (name, accepts) => {
    if (!engine) throw new Error('The database is opened before its engine is loaded.');
    const saveSoon = backgroundSaver(() => void storedFiles.write(name, database.bytes()));
    const database = openMemoryDatabase(engine, files.get(name), accepts, saveSoon);
    files.delete(name);
    return database;
  },
};
