import type { OutgoingHttpHeaders, ServerResponse } from 'node:http';
import { promisify } from 'node:util';
import { gzip } from 'node:zlib';

export const compress = promisify(gzip);

/** Smaller answers gain nothing. */
const WORTHWHILE = 1_000;

/** Sends a body as a server on the internet does: compressed where the caller takes it. */
export async function sendCompressed(
  response: ServerResponse,
  status: number,
  headers: OutgoingHttpHeaders,
  body: string | Buffer,
  pack: () => Promise<Buffer> = () => compress(body),
): Promise<void> {
  const isTaken = /\bgzip\b/.test(String(response.req.headers['accept-encoding']));
  if (!isTaken || body.length < WORTHWHILE) {
    response.writeHead(status, headers).end(body);
    return;
  }
  const packed = await pack();
  response.writeHead(status, { ...headers, 'content-encoding': 'gzip', vary: 'accept-encoding' }).end(packed);
}
