import type { DatamapKey, PartialDatamap } from '@/datamap';

/** The longest that a thermostat's answer to a change may take on its way back. */
export const ECHO_TIME = 30_000;

interface Held {
  value: unknown;
  /** Of its saving: a later one carries those before it along. */
  order: number;
  isTaken: boolean;
  /** The datamap has held another value since: only then is the same one an answer. */
  hasDiffered: boolean;
}

type Entry = readonly [DatamapKey, Held];

/** Some writers store 0 and 1 for what others call false and true. */
export const isSameValue = (one: unknown, other: unknown): boolean =>
  one === other || (typeof one !== 'string' && typeof other !== 'string' && Number(one) === Number(other));

/** What a thermostat was told and does not show yet. */
export class HeldChanges {
  private entries: readonly Entry[] = [];
  private orders = 0;
  private readonly listeners = new Set<() => void>();

  readonly get = (): readonly Entry[] => this.entries;

  readonly listen = (listener: () => void): (() => void) => {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  };

  /** Holds changes until the datamap shows them. Those that were not taken go at once. */
  hold(changes: PartialDatamap, saving: Promise<unknown>, stored: PartialDatamap = {}): void {
    const order = ++this.orders;
    const made = Object.entries(changes).map(([name, value]): Entry => {
      const key = name as DatamapKey;
      return [key, { value, order, isTaken: false, hasDiffered: !isSameValue(stored[key], value) }];
    });
    this.change([...this.entries.filter(([key]) => !(key in changes)), ...made]);
    const isOfSaving = (change: Held) => change.order <= order && !change.isTaken;
    const keep = (isKept: (change: Held) => boolean) =>
      this.change(this.entries.filter(([, change]) => isKept(change)));
    saving.then(
      () => {
        this.change(
          this.entries.map(([key, change]) => [
            key,
            isOfSaving(change) ? { ...change, isTaken: true } : change,
          ]),
        );
        setTimeout(() => keep((change) => change.order > order || !change.isTaken), ECHO_TIME);
      },
      () => keep((change) => !isOfSaving(change)),
    );
  }

  /** Lets go what the datamap shows. */
  compareWith(dataMap: PartialDatamap): void {
    const next = this.entries.flatMap(([key, change]): Entry[] => {
      const differs = !isSameValue(dataMap[key], change.value);
      if (!differs && change.isTaken && change.hasDiffered) return [];
      return [[key, differs && !change.hasDiffered ? { ...change, hasDiffered: true } : change]];
    });
    const isChanged =
      next.length !== this.entries.length ||
      next.some(([, change], index) => change !== this.entries[index]?.[1]);
    if (isChanged) this.change(next);
  }

  private change(entries: readonly Entry[]): void {
    this.entries = entries;
    this.listeners.forEach((listener) => listener());
  }
}

const ofThermostats = new Map<string, HeldChanges>();

/** They outlive the thermostat's screen, which may be opened again before the thermostat has answered. */
export function heldChangesOf(thermostatId: string): HeldChanges {
  const held = ofThermostats.get(thermostatId) ?? new HeldChanges();
  ofThermostats.set(thermostatId, held);
  return held;
}
