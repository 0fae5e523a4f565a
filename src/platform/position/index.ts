import * as Location from 'expo-location';
import { inTime } from '../inTime';
import { NEWEST_AGE, PATIENCE, type Position, PositionFailure } from './types';

export { PositionFailure } from './types';
export type { Position } from './types';

/** Where the phone is. Asks for the permission when it was not given yet; fails with a `PositionFailure`. */
export async function readPosition(): Promise<Position> {
  if (!(await Location.requestForegroundPermissionsAsync()).granted) throw new PositionFailure('denied');
  if (!(await Location.hasServicesEnabledAsync())) throw new PositionFailure('unavailable');
  const recent = await Location.getLastKnownPositionAsync({ maxAge: NEWEST_AGE });
  const { coords } = recent ?? (await inTime(lookAnew(), PATIENCE, new PositionFailure('timeout')));
  return { latitude: coords.latitude, longitude: coords.longitude };
}

const lookAnew = () =>
  Location.getCurrentPositionAsync({ accuracy: Location.Accuracy.High }).catch(() => {
    throw new PositionFailure('unavailable');
  });
