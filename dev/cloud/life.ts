import type { RunningCloud } from '.';
import { faultCatalogue } from './fixtures/faultCatalogue';
import { northwind } from './fixtures/homes';

const MINUTE = 60_000;

const anyOf = <Item>(items: readonly Item[]) => items[Math.floor(Math.random() * items.length)];

function breakSomething({ state, clock, happen }: RunningCloud): void {
  const system = anyOf(state.systems.where('organization_id', northwind));
  const kind = anyOf(faultCatalogue);
  if (!system || !kind) return;
  happen('faultRaised', { systemId: system.id, code: kind.code });
  const id = state.faults.where('system_id', system.id).at(-1)?.id ?? '';
  clock.after(10 * MINUTE, () => {
    if (state.faults.get(id)) happen('faultResolved', { id });
  });
}

/** Every few minutes something breaks in one of the homes, and is mended a while later. */
export function letFaultsComeAndGo(cloud: RunningCloud): void {
  cloud.clock.after(3 * MINUTE, () => {
    breakSomething(cloud);
    letFaultsComeAndGo(cloud);
  });
}
