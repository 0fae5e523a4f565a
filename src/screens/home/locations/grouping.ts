import type { MapPoint } from '@/platform/maps';

export interface Group<Item extends MapPoint> {
  /** Where the group stands: on one of its items. */
  at: Item;
  items: Item[];
}

/**
 * Takes together what lies nearer to each other than the distance, so that no two groups do. Whatever is beyond the
 * neighbouring cells of a grid lies further away, and so thousands of items take a few milliseconds.
 */
export function groupNear<Item extends MapPoint>(items: readonly Item[], distance: number): Group<Item>[] {
  const groups: Group<Item>[] = [];
  const cells = new Map<string, Group<Item>[]>();
  for (const item of items) {
    const column = Math.floor(item.x / distance);
    const row = Math.floor(item.y / distance);
    let nearest: Group<Item> | undefined;
    let reach = distance;
    for (let x = column - 1; x <= column + 1; x++) {
      for (let y = row - 1; y <= row + 1; y++) {
        for (const group of cells.get(`${x}:${y}`) ?? []) {
          const away = Math.hypot(group.at.x - item.x, group.at.y - item.y);
          if (away < reach) [nearest, reach] = [group, away];
        }
      }
    }
    if (nearest) {
      nearest.items.push(item);
      continue;
    }
    const group = { at: item, items: [item] };
    groups.push(group);
    const cell = `${column}:${row}`;
    cells.set(cell, [...(cells.get(cell) ?? []), group]);
  }
  return groups;
}
