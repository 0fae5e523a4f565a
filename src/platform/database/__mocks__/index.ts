import initSqlJs, { type SqlJsStatic } from 'sql.js';
import { openMemoryDatabase, type MemoryDatabase } from '../sqlJs';
import type { Databases } from '../types';

let engine: SqlJsStatic | undefined;
const files = new Map<string, MemoryDatabase>();

/** The browser's engine with files that last as long as the test file. */
export const databases: Databases = {
  prepare: async () => {
    engine ??= await initSqlJs();
  },
  open: (name, complete) => {
    if (!engine) throw new Error('Await databases.prepare() before the first read.');
    const database = openMemoryDatabase(engine, files.get(name)?.bytes(), complete, () => undefined);
    files.set(name, database);
    return database;
  },
};
