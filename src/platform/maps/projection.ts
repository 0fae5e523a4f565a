import type { Position } from '../position/types';

export interface MapPoint {
  x: number;
  y: number;
}

/** The projection of web maps: the world is a square of side 1 with the north on top. */
export function project({ latitude, longitude }: Position): MapPoint {
  const sine = Math.sin((latitude * Math.PI) / 180);
  return { x: longitude / 360 + 0.5, y: 0.5 - Math.log((1 + sine) / (1 - sine)) / (4 * Math.PI) };
}

export const unproject = ({ x, y }: MapPoint): Position => ({
  latitude: (Math.atan(Math.sinh(Math.PI * (1 - 2 * y))) * 180) / Math.PI,
  longitude: (x - 0.5) * 360,
});
