import { NEWEST_AGE, PATIENCE, type Position, PositionFailure, type PositionProblem } from './types';

export { PositionFailure } from './types';
export type { Position } from './types';

const problems: Record<number, PositionProblem> = { 1: 'denied', 2: 'unavailable' };

export const readPosition = (): Promise<Position> =>
  new Promise((resolve, reject) =>
    navigator.geolocation.getCurrentPosition(
      ({ coords }) => resolve({ latitude: coords.latitude, longitude: coords.longitude }),
      ({ code }) => reject(new PositionFailure(problems[code] ?? 'timeout')),
      { enableHighAccuracy: true, timeout: PATIENCE, maximumAge: NEWEST_AGE },
    ),
  );
