import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import { envConfig } from '@/core/config/envConfig';

const explained = [
  ...readFileSync(join(__dirname, '../.env.example'), 'utf8').matchAll(/^([A-Z_]+)=/gm),
].map(([, name = '']) => name);

/** These come from the app's manifest, not from settings. */
const manifestKeys = ['APP_VERSION', 'BUILD_NUMBER'];

test('every runtime key is explained and reaches the app', () => {
  const before = process.env;
  process.env = { ...before, ...Object.fromEntries(explained.map((name) => [name, 'set'])) };
  const { default: config } = jest.requireActual<typeof import('../app.config')>('../app.config');
  process.env = before;

  const wanted = Object.keys(envConfig).filter((name) => !manifestKeys.includes(name));
  const { secrets } = config.extra as { secrets: Record<string, string> };
  expect(Object.keys(secrets)).toEqual(expect.arrayContaining(wanted));
  expect(explained).toEqual(expect.arrayContaining(Object.keys(secrets)));
});
