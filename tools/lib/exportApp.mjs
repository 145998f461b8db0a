import { mkdirSync } from 'node:fs';
import { join } from 'node:path';

import { root, run } from './processes.mjs';

export const exportFolder = (platform) => join(root, '.cache/export', platform);

/**
 * Bundles the app as it ships for one platform, without this machine's settings.
 *
 * @param {'android' | 'ios' | 'web'} platform
 * @param {{ args?: string[] }} [options]
 */
export function exportApp(platform, { args = [] } = {}) {
  // A folder of its own for the bundler's cache: several bundlers at a time would spoil a shared one.
  const cache = join(root, '.cache/bundler', platform);
  mkdirSync(cache, { recursive: true });
  return run(
    'expo',
    [
      'export',
      '-p',
      platform,
      '--output-dir',
      exportFolder(platform),
      '--max-workers',
      '3',
      ...args,
    ],
    {
      env: { CI: '1', EXPO_NO_DOTENV: '1', EXPO_OFFLINE: '1', TMPDIR: cache },
    },
  );
}
