import type { MetricValue } from './types';

/**
 * The values that can be told apart on the screen. Of those that share a column of it, the first, the lowest, the
 * highest and the last draw the same picture as all of them; a gap is first or last in its column.
 */
export function thinned(values: readonly MetricValue[], columnOf: (time: number) => number): MetricValue[] {
  const kept: MetricValue[] = [];
  let column:
    { at: number; first: MetricValue; low: MetricValue; high: MetricValue; last: MetricValue } | undefined;
  const close = () => {
    if (!column) return;
    const { first, low, high, last } = column;
    const between = low.timestamp < high.timestamp ? [low, high] : [high, low];
    for (const value of [first, ...between, last]) if (value !== kept.at(-1)) kept.push(value);
  };
  for (const each of values) {
    const at = columnOf(each.timestamp);
    if (column?.at !== at) {
      close();
      column = { at, first: each, low: each, high: each, last: each };
      continue;
    }
    column.last = each;
    if (each.value === null) continue;
    if (column.low.value === null || each.value < column.low.value) column.low = each;
    if (column.high.value === null || each.value > column.high.value) column.high = each;
  }
  close();
  return kept;
}

interface Scales {
  toX: (time: number) => number;
  toY: (value: number) => number;
}

/** What stands alone is a dash of this length: as a dot it would be overlooked. */
const DASH = 4;

/** The values as the path of a drawing. It breaks where nothing was reported. */
export function linePath(values: readonly MetricValue[], { toX, toY }: Scales, isStepped: boolean): string {
  let path = '';
  let isDrawing = false;
  thinned(values, (time) => Math.floor(toX(time))).forEach(({ timestamp, value }, index, shown) => {
    const x = toX(timestamp);
    if (isDrawing && isStepped) path += `H${x.toFixed(1)}`;
    if (value === null) {
      isDrawing = false;
      return;
    }
    const y = toY(value).toFixed(1);
    const isAlone = (shown[index + 1]?.value ?? null) === null;
    if (isDrawing) path += isStepped ? `V${y}` : `L${x.toFixed(1)} ${y}`;
    else path += isAlone ? `M${(x - DASH / 2).toFixed(1)} ${y}h${DASH}` : `M${x.toFixed(1)} ${y}`;
    isDrawing = true;
  });
  return path;
}

/** The value nearest to a moment; of two equally near ones the earlier. */
export function nearestValue(values: readonly MetricValue[], time: number): MetricValue | undefined {
  let low = 0;
  let high = values.length;
  while (low < high) {
    const middle = (low + high) >> 1;
    if ((values[middle]?.timestamp ?? Infinity) < time) low = middle + 1;
    else high = middle;
  }
  const before = values[low - 1];
  const after = values[low];
  if (!before || !after) return before ?? after;
  return after.timestamp - time < time - before.timestamp ? after : before;
}
