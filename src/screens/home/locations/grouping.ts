import type { MapPoint } from '@/platform/maps';

export interface Group<Item extends MapPoint> {
  /** Where the group stands: on one of its items. */
  at: Item;
  items: Item[];
}

/** The number of a grid's cell; no map has as many rows. */
const cellAt = (column: number, row: number) => column * 2 ** 24 + row;

/**
 * Takes together what lies nearer to each other than the distance, so that no two groups do. Whatever is beyond the
 * neighbouring cells of a grid lies further away, and so thousands of items take a few milliseconds.
 */
export function groupNear<Item extends MapPoint>(items: readonly Item[], distance: number): Group<Item>[] {
  const groups: Group<Item>[] = [];
  const cells = new Map<number, Group<Item>[]>();

  const nearestTo = ({ x, y }: Item, column: number, row: number) => {
    let nearest: Group<Item> | undefined;
    let reach = distance ** 2;
    for (let step = 0; step < 9; step++) {
      const cell = cells.get(cellAt(column - 1 + (step % 3), row - 1 + Math.floor(step / 3)));
      if (!cell) continue;
      for (const group of cell) {
        const away = (group.at.x - x) ** 2 + (group.at.y - y) ** 2;
        if (away >= reach) continue;
        nearest = group;
        reach = away;
      }
    }
    return nearest;
  };

  for (const item of items) {
    const column = Math.floor(item.x / distance);
    const row = Math.floor(item.y / distance);
    const nearest = nearestTo(item, column, row);
    if (nearest) {
      nearest.items.push(item);
      continue;
    }
    const group = { at: item, items: [item] };
    groups.push(group);
    const cell = cells.get(cellAt(column, row));
    if (cell) cell.push(group);
    else cells.set(cellAt(column, row), [group]);
  }
  return groups;
}
