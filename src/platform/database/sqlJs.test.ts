import initSqlJs, { type SqlJsStatic } from 'sql.js';
import { repeat } from './repeat';
import { openMemoryDatabase } from './sqlJs';
import type { Database } from './types';

let engine: SqlJsStatic;

beforeAll(async () => {
  engine = await initSqlJs();
});

const open = (bytes?: Uint8Array, complete: (database: Database) => void = () => undefined) =>
  openMemoryDatabase(engine, bytes, complete, () => undefined);
const tables = (database: Database) => database.query('SELECT name FROM sqlite_master');

test('a database goes on after it was saved, and opens again from its bytes', () => {
  const database = open();
  database.run('CREATE TABLE notes (body TEXT)');
  const add = () => database.run('INSERT INTO notes VALUES (?)', ['Zoë ✓']);
  add();
  const saved = database.bytes();
  add();
  expect(database.query('SELECT body FROM notes')).toHaveLength(2);
  expect(open(saved).query('SELECT body FROM notes')).toEqual([{ body: 'Zoë ✓' }]);
});

test('a damaged file makes way for an empty one, any other trouble does not', () => {
  const damaged = new Uint8Array(4096).fill(7);
  expect(tables(open(damaged))).toEqual([]);
  const saved = open(undefined, (file) => void file.run('CREATE TABLE notes (body TEXT)')).bytes();
  const complete = jest.fn((file: Database) => {
    if (tables(file).length > 0) throw new Error('database disk image is malformed');
  });
  expect(tables(open(saved, complete))).toEqual([]);
  expect(complete).toHaveBeenCalledTimes(2);
  const locked = () => {
    throw new Error('database is locked');
  };
  expect(() => open(undefined, locked)).toThrow('database is locked');
});

test("a change that another tab's has made impossible is left out whole, and the next ones are not", () => {
  const database = open();
  const change = (...statements: [sql: string, ...values: string[]][]) => [
    { sql: 'BEGIN', runs: [[]] },
    ...statements.map(([sql, ...values]) => ({ sql, runs: [values] })),
    { sql: 'COMMIT', runs: [[]] },
  ];
  const add = 'INSERT INTO notes VALUES (?)';
  repeat(
    [
      change(['CREATE TABLE notes (body TEXT)'], [add, 'first']),
      change([add, 'half'], ['DROP TABLE gone']),
      change([add, 'last']),
    ],
    database,
  );
  expect(database.query('SELECT body FROM notes')).toEqual([{ body: 'first' }, { body: 'last' }]);
});
