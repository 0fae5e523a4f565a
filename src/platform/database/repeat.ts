import { isDamage } from './damage';
import type { StoredChange } from './storedFiles';
import type { Database } from './types';

/** Brings a file up to date. A change that another tab's has made impossible is left out, whole. */
export function repeat(changes: StoredChange[], file: Database): void {
  for (const change of changes) {
    try {
      for (const { sql, runs } of change) runs.forEach((values) => file.run(sql, values));
    } catch (error) {
      if (isDamage(error)) throw error;
      file.run('ROLLBACK');
    }
  }
}
