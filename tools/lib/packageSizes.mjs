import { gzipSync } from 'node:zlib';

import { decode } from '@jridgewell/sourcemap-codec';

/** `react-native-svg` for a source inside that package, `src/ui` for one of the app's own folders. */
function ownerOf(source) {
  const inPackage = /.*node_modules\/((?:@[^/]+\/)?[^/]+)/.exec(source);
  if (inPackage) return inPackage[1];
  const inApp = /(?:^|\/)(src\/[^/]+(?:\/[^/]+(?=\/))?)/.exec(source);
  return inApp ? inApp[1] : 'the bundler';
}

/**
 * What each package and folder adds to the scripts, largest first. Each is packed alone, so the sum
 * lies above the size of the whole.
 *
 * @returns {{ name: string; packedBytes: number }[]}
 */
export function packageSizes(scripts) {
  const pieces = new Map();
  for (const { code, map } of scripts) {
    if (!map) throw new Error('The scripts were exported without their source maps.');
    const lines = code.toString().split('\n');
    decode(map.mappings).forEach((segments, index) => {
      const line = lines[index] ?? '';
      segments.forEach(([column, source], position) => {
        const owner = source === undefined ? 'the bundler' : ownerOf(map.sources[source]);
        const text = line.slice(column, segments[position + 1]?.[0]);
        if (!pieces.has(owner)) pieces.set(owner, []);
        pieces.get(owner).push(text);
      });
    });
  }
  return [...pieces]
    .map(([name, texts]) => ({ name, packedBytes: gzipSync(texts.join('')).length }))
    .sort((one, other) => other.packedBytes - one.packedBytes);
}
