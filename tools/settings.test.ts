import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import { envConfig } from '@/core/config/envConfig';

const explained = [
  ...readFileSync(join(__dirname, '../.env.example'), 'utf8').matchAll(/^([A-Z_]+)=/gm),
].map(([, name = '']) => name);

/** These come from the app's manifest, not from settings. */
const manifestKeys = ['APP_VERSION', 'BUILD_NUMBER'];

type Config = (typeof import('../app.config'))['default'];

/** The configuration of a build whose every setting is made, most of them to no purpose. */
function configWith(settings: Record<string, string>): Config {
  const before = process.env;
  const anything = Object.fromEntries(explained.map((name) => [name, 'set']));
  process.env = { ...before, ...anything, ...settings };
  try {
    let config: Config | undefined;
    jest.isolateModules(() => {
      config = jest.requireActual<{ default: Config }>('../app.config').default;
    });
    if (!config) throw new Error('The configuration was not read');
    return config;
  } finally {
    process.env = before;
  }
}

/** The runtime keys of a build of this channel. */
const secretsOf = (channel: string) =>
  (configWith({ UPDATE_CHANNEL: channel }).extra as { secrets: Record<string, string> }).secrets;

test('every runtime key is explained and reaches the app', () => {
  const wanted = Object.keys(envConfig).filter((name) => !manifestKeys.includes(name));
  const secrets = secretsOf('development');
  expect(Object.keys(secrets)).toEqual(expect.arrayContaining(wanted));
  expect(explained).toEqual(expect.arrayContaining(Object.keys(secrets)));
});

test('the code that opens test accounts stays out of a public build', () => {
  expect(secretsOf('production')).not.toHaveProperty('DEVELOPER_CODE');
});

test.each([
  ['{"attributionLink":"https://go.tolvane.example/a"}', ['applinks:go.tolvane.example']],
  ['{"form":"https://form.tolvane.example"}', undefined],
  ['{oops', undefined],
])('with the sites %s the app opens for the links of %j', (sites, domains) => {
  const { ios, android } = configWith({ EXTERNAL_SITES: sites });
  expect(ios?.associatedDomains).toEqual(domains);
  expect(android?.intentFilters?.length).toBe(domains?.length);
});

test("without a key Android's map gets a text in its place, or it would end the app", () => {
  const { plugins } = configWith({ GOOGLE_MAPS_API_KEY: '' });
  expect(plugins).toContainEqual(['react-native-maps', { androidGoogleMapsApiKey: 'none' }]);
});
