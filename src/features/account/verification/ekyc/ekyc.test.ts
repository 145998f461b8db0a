import { runInNewContext } from 'node:vm';

import { createEkycPage } from './createEkycPage';
import { readEkycMessage } from './ekycMessage';
import { getStartParams, type LiquidEkycStartParams } from './startParams';

const service = {
  scriptUrl: 'https://check.example/a.js?x=1&y="',
  apiUrl: 'https://api',
  key: 'k',
};
const params = { birthday: '19950307', first_name: 'そら', address1: '東京都 渋谷区' };

type Script = {
  isSupportedBrowser?: () => boolean;
  startKYC: (params: LiquidEkycStartParams) => Promise<object>;
};

/** Runs the page's own script against an identity service that the test plays. */
async function run(LIQUIDEKYC?: Script, applicant = params) {
  const scripts = [
    ...createEkycPage(service, applicant).matchAll(/<script[^>]*>(.*?)<\/script>/gs),
  ];
  const told: unknown[] = [];
  const postMessage = (text: string) => told.push(JSON.parse(text));
  runInNewContext(scripts.at(-1)?.[1] ?? '', {
    LIQUIDEKYC,
    window: { ReactNativeWebView: { postMessage } },
  });
  await new Promise(setImmediate);
  return told;
}

const application = { applicant_id: 'a1', application_url: 'https://check.example/a1' };

test('the page hands the applicant to the service, and its answer to the app', async () => {
  const startKYC = jest.fn(async (_: LiquidEkycStartParams) => application);
  const script = { startKYC };
  expect(await run(script)).toEqual([{ type: 'success', ...application }]);
  expect(startKYC.mock.calls).toEqual([[params]]);
  expect(script).toMatchObject({ API_ENDPOINT: service.apiUrl, KEY: service.key });
});

test('no name can end the script or begin one', async () => {
  const applicant = { ...params, first_name: '</script><script>alert("\'\u2028")' };
  const startKYC = jest.fn(async (_: LiquidEkycStartParams) => application);
  await run({ startKYC }, applicant);
  expect(startKYC.mock.calls).toEqual([[applicant]]);
});

test.each<[string, Script | undefined, object]>([
  [
    'an old browser',
    { isSupportedBrowser: () => false, startKYC: async () => application },
    { type: 'unsupported' },
  ],
  [
    'a refusal',
    { startKYC: () => Promise.reject(new Error('refused')) },
    { type: 'error', message: 'refused' },
  ],
  ['a script that was not loaded', undefined, { type: 'error', message: expect.any(String) }],
])('the page tells of %s', async (_, script, message) => {
  expect(await run(script)).toEqual([message]);
});

test.each(['no JSON', 'null', '{"type":"success"}', '{"type":"success","applicant_id":"a1"}'])(
  'an application without its id or address is none: %s',
  (text) => expect(() => readEkycMessage(text)).toThrow(),
);

test('the service gets the date as digits and the address as one text', () => {
  const property = { geolocation: ['東京都', '渋谷区'] };
  expect(getStartParams({ birthday: '1995-03-07 00:00:00', nickname: 'そら', property })).toEqual(
    params,
  );
  expect(getStartParams()).toEqual({ birthday: '', first_name: '', address1: '' });
});
