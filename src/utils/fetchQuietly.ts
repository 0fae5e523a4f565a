/** How long the first screen has the phone to itself. A slow one needs it to fetch and draw. */
export const HEAD_START = 5_000;

type Fetch = () => Promise<unknown>;

const waiting: Fetch[] = [];
let isAllowed = false;
let isUnderWay = false;

/** Longer than this nothing waits for an idle moment: on a slow phone a sign-in leaves none. */
const PATIENCE = 500;

const whenIdle = (work: () => void) => {
  // Some browsers have no word for it.
  if (typeof requestIdleCallback === 'function') requestIdleCallback(work, { timeout: PATIENCE });
  else setTimeout(work, 200);
};

/** One at a time, so that a touch never waits for more than one. What fails is fetched again when it is needed. */
function fetchNext(): void {
  if (!isAllowed || isUnderWay || waiting.length === 0) return;
  isUnderWay = true;
  whenIdle(() => {
    const fetch = waiting.shift();
    void fetch?.()
      .catch(() => undefined)
      .finally(() => {
        isUnderWay = false;
        fetchNext();
      });
  });
}

/** Code that will probably be needed: it is fetched in idle moments, once the first screen stands. */
export function fetchQuietly(fetch: Fetch): void {
  waiting.push(fetch);
  fetchNext();
}

/** The first screen stands: nothing that is fetched now delays it. */
export function startFetchingQuietly(): void {
  isAllowed = true;
  fetchNext();
}
