import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';

/** The scripts that an exported page names, which the browser loads before it can draw anything. */
export function firstLoadScripts(folder) {
  const page = readFileSync(join(folder, 'index.html'), 'utf8');
  const paths = [...page.matchAll(/<script[^>]+src="([^"]+\.js)"/g)].map(([, path]) => path);
  if (paths.length === 0)
    throw new Error(`${folder}/index.html names no script: nothing to measure.`);
  return paths.map((path) => {
    const file = join(folder, path);
    const code = readFileSync(file);
    return {
      code,
      packedBytes: gzipSync(code).length,
      map: existsSync(`${file}.map`) ? JSON.parse(readFileSync(`${file}.map`, 'utf8')) : undefined,
    };
  });
}

export const firstLoadBytes = (folder) =>
  firstLoadScripts(folder).reduce((sum, { packedBytes }) => sum + packedBytes, 0);

/** @param {number} bytes */
export const inKilobytes = (bytes) => `${Math.round(bytes / 1024)} KB`;
