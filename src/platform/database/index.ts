import { deleteDatabaseSync, openDatabaseSync, type SQLiteDatabase, type SQLiteStatement } from 'expo-sqlite';
import { isDamage, readFirst } from './damage';
import type { Database, Databases, SqlRow } from './types';

export type * from './types';

function phoneDatabase(file: SQLiteDatabase): Database {
  // A transaction then waits once for the phone's storage, not three times.
  file.execSync('PRAGMA journal_mode = WAL');
  const statements = new Map<string, SQLiteStatement>();
  const prepared = (sql: string): SQLiteStatement => {
    const statement = statements.get(sql) ?? file.prepareSync(sql);
    statements.set(sql, statement);
    return statement;
  };
  return {
    query: (sql, values = []) => prepared(sql).executeSync<SqlRow>(values).getAllSync(),
    run: (sql, values = []) => prepared(sql).executeSync(values).changes,
  };
}

export const databases: Databases = {
  prepare: () => Promise.resolve(),
  open: (name, complete) => {
    const fileName = `${name}.sqlite`;
    const openWhole = (file: SQLiteDatabase): Database => {
      const database = phoneDatabase(file);
      readFirst(database);
      complete(database);
      return database;
    };
    const file = openDatabaseSync(fileName);
    try {
      return openWhole(file);
    } catch (error) {
      if (!isDamage(error)) throw error;
    }
    file.closeSync();
    deleteDatabaseSync(fileName);
    return openWhole(openDatabaseSync(fileName));
  },
};
