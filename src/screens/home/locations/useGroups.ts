import { startTransition, useCallback, useMemo, useRef, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { type MapPoint, type MapRegion, project, unproject } from '@/platform/maps';
import type { LocationRecord } from '@/store/records';
import { type Group, groupNear } from './grouping';

/** Markers this far apart are hit one by one, also by a gloved finger. */
const TOUCH_DISTANCE = 48;

/** A map service shows no more than this: whatever lies nearer together then cannot be drawn apart. */
const LARGEST_SCALE = 256 * 2 ** 18;

interface PlacedLocation extends MapPoint {
  location: LocationRecord;
}

export type LocationGroup = Group<PlacedLocation>;

/** The part of the map that has markers, in the units of the projection. */
interface MarkedArea {
  west: number;
  east: number;
  north: number;
  south: number;
  /** Between any two markers. */
  distance: number;
}

function boundsOf({ latitude, longitude, latitudeDelta, longitudeDelta }: MapRegion) {
  const southWest = project({
    latitude: latitude - latitudeDelta / 2,
    longitude: longitude - longitudeDelta / 2,
  });
  const northEast = project({
    latitude: latitude + latitudeDelta / 2,
    longitude: longitude + longitudeDelta / 2,
  });
  return { west: southWest.x, east: northEast.x, north: northEast.y, south: southWest.y };
}

/** A quarter of the screen more on every side, so that a drag finds its markers there. */
function markedAround(region: MapRegion, screenWidth: number): MarkedArea {
  const { west, east, north, south } = boundsOf(region);
  const [width, height] = [east - west, south - north];
  // In steps, or the groups would change with each move of two fingers.
  const zoom = Math.floor(2 * Math.log2(screenWidth / width)) / 2;
  return {
    west: west - width / 4,
    east: east + width / 4,
    north: north - height / 4,
    south: south + height / 4,
    distance: TOUCH_DISTANCE / 2 ** zoom,
  };
}

/** The locations in and around the part of the map on show, taken together where they would cover each other. */
export function useGroups(locations: readonly LocationRecord[], initialRegion: MapRegion) {
  const { width } = useWindowDimensions();
  const [area, setArea] = useState(() => markedAround(initialRegion, width));
  const newest = useRef(area);

  const onMove = useCallback(
    (region: MapRegion) => {
      const { west, east, north, south } = boundsOf(region);
      const next = markedAround(region, width);
      const marked = newest.current;
      const isMarked =
        marked.distance === next.distance &&
        marked.west <= west &&
        marked.east >= east &&
        marked.north <= north &&
        marked.south >= south;
      if (isMarked) return;
      newest.current = next;
      startTransition(() => setArea(next));
    },
    [width],
  );

  const placed = useMemo(
    () =>
      locations.flatMap((location): PlacedLocation[] => {
        const { latitude, longitude } = location;
        // An address that was typed by hand has no position.
        if (latitude == null || longitude == null) return [];
        return [{ location, ...project({ latitude, longitude }) }];
      }),
    [locations],
  );
  const all = useMemo(() => groupNear(placed, area.distance), [placed, area.distance]);
  const groups = useMemo(
    () =>
      all.filter(({ at: { x, y } }) => x > area.west && x < area.east && y > area.north && y < area.south),
    [all, area],
  );
  return { groups, onMove };
}

/** The region in which a group falls apart; none when its locations lie in one spot, such as the flats of a house. */
export function regionApart({ items }: LocationGroup): MapRegion | undefined {
  const xs = items.map(({ x }) => x);
  const ys = items.map(({ y }) => y);
  const [west, east, north, south] = [Math.min(...xs), Math.max(...xs), Math.min(...ys), Math.max(...ys)];
  if (Math.max(east - west, south - north) * LARGEST_SCALE < 2 * TOUCH_DISTANCE) return undefined;
  const northWest = unproject({ x: west, y: north });
  const southEast = unproject({ x: east, y: south });
  const room = 1.5;
  return {
    ...unproject({ x: (west + east) / 2, y: (north + south) / 2 }),
    latitudeDelta: (northWest.latitude - southEast.latitude) * room,
    longitudeDelta: (southEast.longitude - northWest.longitude) * room,
  };
}
