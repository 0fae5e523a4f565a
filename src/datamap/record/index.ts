import { accessories } from './accessories';
import { air } from './air';
import { airHandler } from './airHandler';
import { auxHeat } from './auxHeat';
import { dealer } from './dealer';
import type { Definition, Values } from './definition';
import { expand } from './definition';
import { demandResponse } from './demandResponse';
import { device } from './device';
import { ductless } from './ductless';
import { fan } from './fan';
import { faults } from './faults';
import { furnace } from './furnace';
import { network } from './network';
import { outdoorUnit } from './outdoorUnit';
import { quietMode } from './quietMode';
import { reminders } from './reminders';
import { schedule } from './schedule';
import { sensors } from './sensors';
import { setpoints } from './setpoints';
import { status } from './status';
import { system } from './system';
import { wirelessSensors } from './wirelessSensors';
import { zoneBoard } from './zoneBoard';
import { zoneInterfaces, zones } from './zones';

export { days, each, expand } from './definition';
export type { Day, Expand, LooseFlag } from './definition';

/**
 * The thermostat's flat record of named settings and readings. A record may hold keys that are not listed here;
 * they are kept and passed on.
 */
export interface Datamap
  extends
    Values<typeof status>,
    Values<typeof setpoints>,
    Values<typeof fan>,
    Values<typeof air>,
    Values<typeof network>,
    Values<typeof dealer>,
    Values<typeof device>,
    Values<typeof demandResponse>,
    Values<typeof schedule>,
    Values<typeof quietMode>,
    Values<typeof faults>,
    Values<typeof reminders>,
    Values<typeof sensors>,
    Values<typeof wirelessSensors>,
    Values<typeof zoneBoard>,
    Values<typeof zoneInterfaces>,
    Values<typeof zones>,
    Values<typeof auxHeat>,
    Values<typeof ductless>,
    Values<typeof system>,
    Values<typeof outdoorUnit>,
    Values<typeof airHandler>,
    Values<typeof furnace>,
    Values<typeof accessories> {
  /** Powerful heating is on; absent when the outdoor unit has no such mode. */
  ctPowerfulHeatingEnable?: number;
  /** 1 powerful heating runs now, 255 not reported. */
  ctPowerfulHeatingStatus?: number;
}

export type DatamapKey = keyof Datamap;

/** Only some keys, as a rule those that change. Whoever receives it lays it over a whole datamap. */
export type PartialDatamap = Partial<Datamap>;

/** The keys whose values are of one type: `KeyOf<number>`. */
export type KeyOf<Value> = {
  [Key in DatamapKey]-?: Datamap[Key] extends Value ? Key : never;
}[DatamapKey];

const families = [
  status,
  setpoints,
  fan,
  air,
  network,
  dealer,
  device,
  demandResponse,
  schedule,
  quietMode,
  faults,
  reminders,
  sensors,
  wirelessSensors,
  zoneBoard,
  zoneInterfaces,
  zones,
  auxHeat,
  ductless,
  system,
  outdoorUnit,
  airHandler,
  furnace,
  accessories,
];

/** Visits every key. Where two names of a family stand for the same key, the later one holds. */
export function forEachKey(visit: (key: DatamapKey, definition: Definition) => void): void {
  for (const family of families) {
    for (const [name, definition] of Object.entries<Definition>(family)) {
      expand(name, (key) => visit(key as DatamapKey, definition));
    }
  }
}
