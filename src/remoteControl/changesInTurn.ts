import type { PartialDatamap } from '@/datamap';

export type SaveChanges = (changes: PartialDatamap) => Promise<unknown>;

interface Turn {
  underWay: Promise<unknown>;
  waiting?: { changes: PartialDatamap; saving: Promise<unknown> };
}

const turns = new Map<string, Turn>();

/**
 * Saves one change of a thermostat after the other, so that the last one wins, also when its screen was closed and opened
 * again between them. Those made meanwhile go together.
 */
export function changesInTurn(thermostatId: string, save: SaveChanges): SaveChanges {
  const turn: Turn = turns.get(thermostatId) ?? { underWay: Promise.resolve() };
  turns.set(thermostatId, turn);
  return (changes) => {
    if (turn.waiting) {
      Object.assign(turn.waiting.changes, changes);
      return turn.waiting.saving;
    }
    const together = { ...changes };
    const saving = turn.underWay.then(() => {
      turn.waiting = undefined;
      return save(together);
    });
    turn.underWay = saving.catch(() => undefined);
    turn.waiting = { changes: together, saving };
    return saving;
  };
}
