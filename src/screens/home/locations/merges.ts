import { complete } from '@/api/live/complete';
import { type StatusPush, change, put, withStatus, without } from '@/api/live/merge';
import type { LocationRecord, SystemRecord } from '@/store/records';
import { passesFilter } from './statuses';

/* How pushed records change the locations of the map. */

interface Merged {
  locations: LocationRecord[];
  /** Only the cloud can tell what became of them: time to read them again. */
  isDoubtful?: boolean;
}

export type Merge = (locations: LocationRecord[]) => Merged;

/** What belongs to a system on the map. */
interface SystemPlace {
  id: string;
  location_id?: string;
}

/** A location that was created or changed is shown whatever its status. */
export const putLocation =
  (pushed: LocationRecord): Merge =>
  (locations) => {
    const { record, isDoubtful } = complete(locations, pushed);
    return { locations: record ? put(locations, record) : locations, isDoubtful };
  };

export const setLocationStatus =
  ({ id, status }: StatusPush, filter: readonly unknown[]): Merge =>
  (locations) => {
    if (!status) return { locations, isDoubtful: true };
    const passes = passesFilter(filter, status.name);
    if (!locations.some((location) => location.id === id)) return { locations, isDoubtful: passes };
    return {
      locations: passes
        ? change(locations, id, (location) => withStatus(location, status))
        : without(locations, id),
    };
  };

export const removeLocation =
  (id: string): Merge =>
  (locations) => ({ locations: without(locations, id) });

export const putSystem =
  (pushed: SystemRecord): Merge =>
  (locations) => {
    const systems = systemsAt(locations, pushed);
    if (!systems) return { locations };
    const { record, isDoubtful } = complete(systems, pushed);
    return {
      locations: record ? withSystems(locations, pushed, put(systems, record)) : locations,
      isDoubtful,
    };
  };

export const setSystemStatus =
  (pushed: StatusPush & SystemPlace): Merge =>
  (locations) => {
    const systems = systemsAt(locations, pushed);
    if (!systems) return { locations };
    if (!systems.some(({ id }) => id === pushed.id)) return { locations, isDoubtful: true };
    const changed = change(systems, pushed.id, (system) => withStatus(system, pushed.status));
    return { locations: withSystems(locations, pushed, changed) };
  };

/** The last system takes its location with it. */
export const removeSystem =
  (pushed: SystemPlace): Merge =>
  (locations) => {
    const systems = systemsAt(locations, pushed);
    if (!systems?.some(({ id }) => id === pushed.id)) return { locations };
    if (systems.length === 1) return { locations: without(locations, pushed.location_id ?? '') };
    return { locations: withSystems(locations, pushed, without(systems, pushed.id)) };
  };

/** None when the location is not on the map. */
function systemsAt(locations: LocationRecord[], { location_id }: SystemPlace): SystemRecord[] | undefined {
  const location = locations.find(({ id }) => id === location_id);
  return location && (location.systems ?? []);
}

const withSystems = (locations: LocationRecord[], { location_id }: SystemPlace, systems: SystemRecord[]) =>
  change(locations, location_id, (location) => ({ ...location, systems }));
