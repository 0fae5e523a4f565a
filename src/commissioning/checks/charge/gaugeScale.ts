/** The value as a number between the two ends; the lower end when it is none. */
export function limitValue(value: number | string | null | undefined, min: number, max: number): number {
  const number = parseFloat(String(value));
  return Math.min(Math.max(Number.isNaN(number) ? min : number, min), max);
}

/** Maps x through the points that pair rising breakpoints with results, in straight lines between them. */
export function interpolateNumeric(
  x: number,
  breakpoints: readonly number[],
  results: readonly number[],
): number {
  const [first = 0] = results;
  if (breakpoints.length !== results.length) return first;
  const next = breakpoints.findIndex((breakpoint) => x <= breakpoint);
  if (next === -1) return results.at(-1) ?? 0;
  const [from = 0, to = 0] = breakpoints.slice(Math.max(next - 1, 0));
  const [start = 0, end = 0] = results.slice(Math.max(next - 1, 0));
  return next === 0 || from === to ? start : start + ((x - from) / (to - from)) * (end - start);
}
