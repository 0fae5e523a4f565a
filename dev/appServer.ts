import { readFile } from 'node:fs/promises';
import { createServer } from 'node:http';
import { type AddressInfo } from 'node:net';
import path from 'node:path';
import type { BuildSettings } from '../config/settings';
import { compress, sendCompressed } from './compression';

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.wasm': 'application/wasm',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
};

/** Serves an exported browser build, with the settings of a world laid into its page. */
export async function serveApp(folder: string, settings: Partial<BuildSettings>) {
  const page = await readFile(path.join(folder, 'index.html'), 'utf8');
  const script = `<script>globalThis.servalineSettings = ${JSON.stringify(settings).replaceAll('<', '\\u003c')}</script>`;
  const index = page.replace('<head>', `<head>${script}`);

  /** Compressed once, as a host of static files does. */
  const packedFiles = new Map<string, Promise<Buffer>>();
  const packed = (file: string, body: Buffer) => {
    const known = packedFiles.get(file) ?? compress(body);
    packedFiles.set(file, known);
    return known;
  };

  const server = createServer(async (request, response) => {
    const { pathname } = new URL(request.url ?? '/', 'http://app');
    const file = path.join(folder, path.normalize(decodeURIComponent(pathname)));
    const type = types[path.extname(file)];
    try {
      if (!type || pathname === '/index.html') throw new Error('a route of the app');
      const body = await readFile(file);
      const headers = { 'content-type': type, 'cache-control': 'public, max-age=31536000, immutable' };
      if (type === types['.png']) response.writeHead(200, headers).end(body);
      else await sendCompressed(response, 200, headers, body, () => packed(file, body));
    } catch {
      response.writeHead(type && type !== types['.html'] ? 404 : 200, {
        'content-type': 'text/html; charset=utf-8',
      });
      response.end(index);
    }
  });
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  return {
    url: `http://127.0.0.1:${(server.address() as AddressInfo).port}`,
    close: () =>
      new Promise<void>((resolve) => {
        server.close(() => resolve());
        server.closeAllConnections();
      }),
  };
}
