/** The latest request about each record. */
const latest = new Map<string, Promise<unknown>>();

/** Sends a request once the one before it about the same record has ended, so that the cloud gets them in order. */
export async function inTurn<Answer>(id: string, send: () => Promise<Answer>): Promise<Answer> {
  const before = latest.get(id);
  const request = (async () => {
    await before?.catch(() => undefined);
    return send();
  })();
  latest.set(id, request);
  try {
    return await request;
  } finally {
    if (latest.get(id) === request) latest.delete(id);
  }
}
