import { query } from './query';
import type { GraphqlDocument } from './types';

const document = 'query GetStates' as GraphqlDocument<object, object>;

/** A network that swallowed the request: only giving up ends it. */
const swallow = (_address: string, { signal }: { signal: AbortSignal }) =>
  new Promise((_resolve, reject) => signal.addEventListener('abort', () => reject(new Error('Aborted'))));
/** One that breaks off in the middle of the answer. */
const breakOff: typeof swallow = async (...request) => ({ ok: true, json: () => swallow(...request) });

test.each([
  ['is given up after a minute', swallow, undefined, 60_000],
  ['on its way is given up after three', breakOff, undefined, 180_000],
  ['ends at once when its caller leaves', swallow, new AbortController(), 0],
])('a request whose answer is lost %s', async (_case, fetch, caller, wait) => {
  jest.useFakeTimers();
  Object.assign(globalThis, { fetch });
  const settled = jest.fn();
  void query({ document, signal: caller?.signal }).catch(settled);
  caller?.abort();
  await jest.advanceTimersByTimeAsync(wait);
  expect(settled).toHaveBeenCalledWith(
    expect.objectContaining({ errors: [{ message: 'Network request failed' }] }),
  );
  jest.useRealTimers();
});

test('a list is given without the gaps that it has anywhere', async () => {
  const items = [null, { id: 'one', name: null, systems: [null, { id: 'two' }] }];
  const json = async () => ({ data: { getLocations: { items } } });
  Object.assign(globalThis, { fetch: async () => ({ ok: true, json }) });
  expect(await query({ document })).toEqual({
    data: { getLocations: { items: [{ id: 'one', name: null, systems: [{ id: 'two' }] }] } },
  });
});
