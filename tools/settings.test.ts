import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import { envConfig } from '@/core/config/envConfig';

const explained = [
  ...readFileSync(join(__dirname, '../.env.example'), 'utf8').matchAll(/^([A-Z_]+)=/gm),
].map(([, name = '']) => name);

/** These come from the app's manifest, not from settings. */
const manifestKeys = ['APP_VERSION', 'BUILD_NUMBER'];

/** The runtime keys of a build of this channel whose every setting is made. */
function secretsOf(channel: string) {
  const before = process.env;
  const settings = Object.fromEntries(explained.map((name) => [name, 'set']));
  process.env = { ...before, ...settings, UPDATE_CHANNEL: channel };
  let secrets: Record<string, string> = {};
  jest.isolateModules(() => {
    const { default: config } = jest.requireActual<typeof import('../app.config')>('../app.config');
    ({ secrets } = config.extra as { secrets: Record<string, string> });
  });
  process.env = before;
  return secrets;
}

test('every runtime key is explained and reaches the app', () => {
  const wanted = Object.keys(envConfig).filter((name) => !manifestKeys.includes(name));
  const secrets = secretsOf('development');
  expect(Object.keys(secrets)).toEqual(expect.arrayContaining(wanted));
  expect(explained).toEqual(expect.arrayContaining(Object.keys(secrets)));
});

test('the code that opens test accounts stays out of a public build', () => {
  expect(secretsOf('production')).not.toHaveProperty('DEVELOPER_CODE');
});
