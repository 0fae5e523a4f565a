/**
 * Lets code look into values of unknown type without casts.
 */
export type Data = Record<string, unknown>;

export const isData = (value: unknown): value is Data => typeof value === 'object' && value !== null;

export const idOf = (value: unknown) => (isData(value) ? value.id : undefined);
