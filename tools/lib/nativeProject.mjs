import { cpSync, existsSync, mkdtempSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { root, run } from './processes.mjs';

/** Files that the configuration of the native projects reads. */
const sources = ['package.json', 'app.config.ts', 'tsconfig.json', 'src/assets', 'tools/native'];

/** Settings that add something to the native projects. */
const keys = {
  GOOGLE_MAPS_API_KEY: 'key',
  EXTERNAL_SITES: '{"attributionLink":"https://link.tolvane.example"}',
  UPDATES_URL: 'https://updates.tolvane.example',
};

/** Generates the native project of a platform, without keys and with them. */
export async function generateNativeProjects(platform) {
  const plain = await generateNativeProject(platform, {});
  return plain.code === 0 ? generateNativeProject(platform, keys) : plain;
}

/** The project is made in a folder that is removed afterwards. */
async function generateNativeProject(platform, settings) {
  const folder = mkdtempSync(join(tmpdir(), `native-${platform}-`));
  try {
    for (const path of sources) cpSync(join(root, path), join(folder, path), { recursive: true });
    symlinkSync(join(root, 'node_modules'), join(folder, 'node_modules'));
    const result = await run('expo', ['prebuild', '--no-install', '-p', platform], {
      cwd: folder,
      env: { CI: '1', EXPO_NO_DOTENV: '1', EXPO_OFFLINE: '1', ...settings },
    });
    const isMade = existsSync(
      join(folder, platform, platform === 'ios' ? 'Podfile' : 'build.gradle'),
    );
    return { ...result, code: isMade ? result.code : 1 };
  } finally {
    rmSync(folder, { recursive: true, force: true });
  }
}
