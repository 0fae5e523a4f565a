import type { Database } from './types';

/** Fails if the file is no database: opening alone does not read it. */
export const readFirst = (database: Database): void =>
  void database.query('SELECT count(*) FROM sqlite_master');

/** Only the damage that SQLite itself reports: a file that is merely locked still holds the user's work. */
export const isDamage = (error: unknown): boolean => /not a database|malformed/i.test(String(error));
