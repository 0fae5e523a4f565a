/*
 * Checks with fake timers that a repetition reads at once, on request and after its interval, and
 * stays silent once ended.
 */
import { repeat } from './repeat';

test('what has ended is not begun again by a late request', async () => {
  jest.useFakeTimers();
  const read = jest.fn(async () => undefined);
  const reading = repeat(read, { first: 0, every: 20_000 });
  await jest.advanceTimersByTimeAsync(0);
  reading.now();
  // Reads so far: the first, the requested one, and one 20 seconds later.
  await jest.advanceTimersByTimeAsync(20_000);
  expect(read).toHaveBeenCalledTimes(3);

  reading.end();
  reading.now();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(read).toHaveBeenCalledTimes(3);
  jest.useRealTimers();
});
