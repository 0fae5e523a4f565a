import { groupNear } from './grouping';

test('every item is in one group, and no two groups lie nearer than a finger needs', () => {
  // Spread evenly, with a crowd in one spot.
  const items = Array.from({ length: 2000 }, (_, at) =>
    at % 10 ? { x: (at * 0.75488) % 1, y: (at * 0.56984) % 1 } : { x: 0.5, y: 0.5 },
  );
  const groups = groupNear(items, 0.05);
  expect(new Set(groups.flatMap((group) => group.items))).toEqual(new Set(items));
  const distances = groups.flatMap(({ at: one }, index) =>
    groups.slice(index + 1).map(({ at: other }) => Math.hypot(one.x - other.x, one.y - other.y)),
  );
  expect(Math.min(...distances)).toBeGreaterThanOrEqual(0.05);
  // What stands alone stays alone.
  expect(groupNear(items, 1e-9)).toHaveLength(1801);
});
