import { readFile } from 'node:fs/promises';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { extname, join, normalize } from 'node:path';
import { gzipSync } from 'node:zlib';

const contentTypes: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
};

const compressible = /^(text|application\/json|image\/svg)/;

/** Every server of one run hands out the same files: each is read and packed once. */
const files = new Map<string, Promise<Buffer>>();

function readPacked(path: string, isPacked: boolean): Promise<Buffer> {
  const known = files.get(path);
  if (known) return known;
  const reading = readFile(path).then((content) => (isPacked ? gzipSync(content) : content));
  files.set(path, reading);
  return reading;
}

type ServedExport = { url: string; close: () => void };

/**
 * Serves an exported page as a web host would: packed, and with the page itself on every path that
 * names no file. `settings` lead the app to another server than the one it was built for.
 */
export async function serveExport(
  folder: string,
  settings: Record<string, string> = {},
): Promise<ServedExport> {
  const script = `<script>window.__APP_CONFIG__=${JSON.stringify(settings)}</script>`;
  const page = (await readFile(join(folder, 'index.html'), 'utf8')).replace(
    '<head>',
    `<head>${script}`,
  );

  const server = createServer((request, response) => {
    const { pathname } = new URL(request.url ?? '/', 'http://localhost');
    const extension = extname(pathname);
    if (extension === '' || pathname === '/index.html') {
      response.writeHead(200, { 'content-type': 'text/html; charset=utf-8' }).end(page);
      return;
    }
    const type = contentTypes[extension] ?? 'application/octet-stream';
    const isPacked = compressible.test(type);
    readPacked(join(folder, normalize(decodeURIComponent(pathname))), isPacked).then(
      (content) =>
        response
          .writeHead(200, {
            'content-type': type,
            ...(isPacked && { 'content-encoding': 'gzip' }),
          })
          .end(content),
      () => response.writeHead(404).end(),
    );
  });
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  const { port } = server.address() as AddressInfo;
  return {
    url: `http://127.0.0.1:${port}`,
    close: () => {
      server.close();
      server.closeAllConnections();
    },
  };
}
