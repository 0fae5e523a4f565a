import { Asset } from 'expo-asset';
import type { SqlJsStatic } from 'sql.js';
import wasm from 'sql.js/dist/sql-wasm-browser.wasm';
import { storedFiles, type StoredFile } from './storedFiles';
import { openMemoryDatabase } from './sqlJs';
import type { Database, Databases, SqlStatement } from './types';

export type * from './types';

/** Writing the whole file blocks the page for a moment, and the changes beside it are safe already. */
const REST = 5_000;

let engine: SqlJsStatic | undefined;
const files = new Map<string, StoredFile>();
const preparations = new Map<string, Promise<void>>();

async function loadEngine(): Promise<SqlJsStatic> {
  const { default: initSqlJs } = await import('sql.js');
  return initSqlJs({ locateFile: () => Asset.fromModule(wasm).uri });
}

async function load(name: string): Promise<void> {
  const [loadedEngine, file] = await Promise.all([loadEngine(), storedFiles.read(name)]);
  engine = loadedEngine;
  files.set(name, file);
}

/** Brings a file up to date. Changes that it does not take were made to an emptied one that was never written. */
function repeat(changes: SqlStatement[][], file: Database): boolean {
  try {
    changes.flat().forEach(({ sql, values }) => file.run(sql, values));
    return true;
  } catch {
    return false;
  }
}

/** Keeps each transaction at once, and the whole file when changes have come to rest. */
function keeper(name: string, lastChange: number, bytes: () => Uint8Array) {
  let last = lastChange;
  let statements: SqlStatement[] = [];
  let timer: ReturnType<typeof setTimeout> | undefined;
  let changedAt = 0;
  const report = (error: unknown) => console.warn('The browser did not keep a change', error);
  const saveAtRest = () => {
    timer = undefined;
    if (performance.now() - changedAt < REST) timer = setTimeout(saveAtRest, REST);
    else storedFiles.write(name, bytes(), last).catch(report);
  };
  return (statement: SqlStatement) => {
    if (statement.sql.startsWith('BEGIN')) statements = [];
    statements.push(statement);
    if (statement.sql !== 'COMMIT') return;
    last += 1;
    storedFiles.addChange(name, last, statements).catch(report);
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
    const stored = files.get(name);
    if (!engine || !stored) throw new Error(`The database ${name} is opened before it is loaded.`);
    const keep = keeper(name, stored.last, () => database.bytes());
    let isOpen = false;
    const database = openMemoryDatabase(
      engine,
      stored.bytes,
      (file) => repeat(stored.changes, file) && accepts(file),
      (statement) => {
        if (isOpen) keep(statement);
      },
    );
    isOpen = true;
    files.delete(name);
    return database;
  },
};
