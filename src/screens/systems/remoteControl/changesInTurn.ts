import type { PartialDatamap } from '@/datamap';

export type SaveChanges = (changes: PartialDatamap) => Promise<unknown>;

/** Saves one change after the other, so that the last one wins. Those made meanwhile go together. */
export function changesInTurn(save: SaveChanges): SaveChanges {
  let underWay: Promise<unknown> = Promise.resolve();
  let waiting: { changes: PartialDatamap; saving: Promise<unknown> } | undefined;
  return (changes) => {
    if (waiting) {
      Object.assign(waiting.changes, changes);
      return waiting.saving;
    }
    const together = { ...changes };
    const saving = underWay.then(() => {
      waiting = undefined;
      return save(together);
    });
    underWay = saving.catch(() => undefined);
    waiting = { changes: together, saving };
    return saving;
  };
}
