export interface Position {
  latitude: number;
  longitude: number;
}

/** Denied: the app may not know. Unavailable: the phone cannot tell, such as with its location service off. */
export type PositionProblem = 'denied' | 'unavailable' | 'timeout';

export class PositionFailure extends Error {
  constructor(readonly problem: PositionProblem) {
    super(`No position: ${problem}`);
  }
}

/** How long the phone may look, and how old a position it already has may be, in milliseconds. */
export const PATIENCE = 20_000;
export const NEWEST_AGE = 1000;
