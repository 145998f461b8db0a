import { runInNewContext } from 'node:vm';

import { deviceLinking } from '@/platform/linking';

import { createCookieScript } from './createCookieScript';
import { readNavigationRequest } from './readNavigationRequest';
import { openAppLink } from './openAppLink';

const openUrl = jest.spyOn(deviceLinking, 'openUrl');

/** What is opened outside for an address, when nothing on the device answers. */
async function openedFor(url: string) {
  openUrl.mockReset().mockResolvedValue(false);
  const onFailed = jest.fn();
  const isLoaded = !openAppLink(url, onFailed);
  await new Promise(process.nextTick);
  expect(onFailed).toHaveBeenCalledTimes(isLoaded ? 0 : 1);
  return isLoaded ? 'loaded' : openUrl.mock.calls.flat();
}

const market = 'market://details?id=';

test.each([
  ['https://pay.example/a', 'loaded'],
  ['http://pay.example/a', 'loaded'],
  ['about:blank', 'loaded'],
  ['data:text/html,a', 'loaded'],
  ['', 'loaded'],
  ['cardapp://pay?id=1', ['cardapp://pay?id=1', market]],
  [
    'intent://pay?at=12:30#Intent;scheme=cardapp;package=com.card.app;end',
    ['cardapp://pay?at=12%3A30', `${market}com.card.app`],
  ],
  [
    'intent:cardapp://pay?id=1#Intent;package=com.card.app;end',
    ['cardapp://pay?id=1', `${market}com.card.app`],
  ],
  ['intent://pay#Intent;package=com.card.app;end', [`${market}com.card.app`]],
])('%s', async (url, outcome) => {
  expect(await openedFor(url)).toEqual(outcome);
});

test('an app that opens is enough', async () => {
  openUrl.mockReset().mockResolvedValue(true);
  const onFailed = jest.fn();
  openAppLink('cardapp://pay', onFailed);
  await new Promise(process.nextTick);
  expect(openUrl).toHaveBeenCalledTimes(1);
  expect(onFailed).not.toHaveBeenCalled();
});

test.each([
  ['https:', ';path=/;SameSite=Lax;Secure'],
  ['http:', ';path=/;SameSite=Lax'],
])('a page loaded over %s gets its cookies for ten days', (protocol, ending) => {
  const cookies: string[] = [];
  const document = Object.defineProperty({}, 'cookie', {
    set: (cookie: string) => cookies.push(cookie),
  });
  const script = createCookieScript([
    ['one-time-token', `a;b"'</script>`],
    ['user-id', '7'],
  ]);
  runInNewContext(script, { window: { location: { protocol } }, document });

  const [, expires = ''] = /expires=([^;]+)/.exec(cookies[0] ?? '') ?? [];
  expect(cookies).toEqual([
    `one-time-token=a%3Bb%22'%3C%2Fscript%3E;expires=${expires}${ending}`,
    `user-id=7;expires=${expires}${ending}`,
  ]);
  expect((Date.parse(expires) - Date.now()) / 86_400_000).toBeCloseTo(10, 2);
});

const own = 'https://pay.example/done';
const ask = (message: object) =>
  JSON.stringify({ type: 'NAVIGATE', pathname: 'store', ...message });

test.each([
  [own, ask({}), { pathname: 'store', replaces: false }],
  [own, ask({ mode: 'replace' }), { pathname: 'store', replaces: true }],
  ['https://pay.example.evil/done', ask({}), undefined],
  [own, ask({ type: 'CLOSE' }), undefined],
  [own, ask({ pathname: 5 }), undefined],
  [own, ask({ pathname: 'javascript://%0Aalert(1)' }), undefined],
  [own, 'null', undefined],
  [own, 'no JSON', undefined],
])('the page %s asks %s', (url, data, request) => {
  expect(readNavigationRequest({ url, data }, ['https://pay.example'])).toEqual(request);
});
