import { existsSync, mkdirSync } from 'node:fs';
import { join } from 'node:path';

import { root, run } from './processes.mjs';

/** @param {'android' | 'ios' | 'web' | 'gallery'} name */
export const exportFolder = (name) => join(root, '.cache/export', name);

/**
 * Bundles the app as it ships for one platform, without this machine's settings; or the gallery, which
 * is for browsers.
 *
 * @param {'android' | 'ios' | 'web' | 'gallery'} name
 * @param {{ args?: string[] }} [options]
 */
export async function exportApp(name, { args = [] } = {}) {
  const isGallery = name === 'gallery';
  // A folder of its own for the bundler's cache: several bundlers at a time would spoil a shared one.
  const cache = join(root, '.cache/bundler', name);
  mkdirSync(cache, { recursive: true });
  const result = await run(
    'expo',
    [
      'export',
      '-p',
      isGallery ? 'web' : name,
      '--output-dir',
      exportFolder(name),
      '--max-workers',
      '3',
      ...args,
    ],
    {
      env: {
        CI: '1',
        EXPO_NO_DOTENV: '1',
        EXPO_OFFLINE: '1',
        TMPDIR: cache,
        ...(isGallery && { APP_ENTRY: 'gallery' }),
      },
    },
  );
  // An exporter that somebody ends reports success; its last file tells whether it got there.
  const isComplete = existsSync(join(exportFolder(name), 'metadata.json'));
  return { ...result, code: isComplete ? result.code : 1 };
}
