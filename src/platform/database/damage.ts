/** Only the damage that SQLite itself reports: a file that is merely locked still holds the user's work. */
export const isDamage = (error: unknown): boolean => /not a database|malformed/i.test(String(error));
