import { Asset } from 'expo-asset';
import type { SqlJsStatic } from 'sql.js';
import wasm from 'sql.js/dist/sql-wasm-browser.wasm';
import { storedFiles } from './storedFiles';
import { openMemoryDatabase, roomyFile } from './sqlJs';
import type { Databases } from './types';

export type * from './types';

const REST = 500;

let engine: SqlJsStatic | undefined;
const files = new Map<string, Uint8Array | undefined>();
const preparations = new Map<string, Promise<void>>();

async function loadEngine(): Promise<SqlJsStatic> {
  const { default: initSqlJs } = await import('sql.js');
  return initSqlJs({ locateFile: () => Asset.fromModule(wasm).uri });
}

async function load(name: string): Promise<void> {
  const [loadedEngine, file] = await Promise.all([loadEngine(), storedFiles.read(name)]);
  engine = loadedEngine;
  files.set(name, file ?? roomyFile(engine));
}

/** Saves when changes have come to rest, and at once when the page is about to go. */
function backgroundSaver(save: () => void) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let changedAt = 0;
  const saveNow = () => {
    if (timer === undefined) return;
    clearTimeout(timer);
    timer = undefined;
    save();
  };
  const saveAtRest = () => {
    if (performance.now() - changedAt >= REST) saveNow();
    else timer = setTimeout(saveAtRest, REST);
  };
  document.addEventListener('visibilitychange', saveNow);
  window.addEventListener('pagehide', saveNow);
  return () => {
    changedAt = performance.now();
    timer ??= setTimeout(saveAtRest, REST);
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
  open: (name, accepts) => {
    if (!engine || !files.has(name)) throw new Error(`The database ${name} is opened before it is loaded.`);
    const saveSoon = backgroundSaver(() => void storedFiles.write(name, database.bytes()));
    const database = openMemoryDatabase(engine, files.get(name), accepts, saveSoon);
    files.delete(name);
    return database;
  },
};
