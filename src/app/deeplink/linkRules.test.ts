import { envConfig } from '@/core/config/envConfig';

import { toInitialRoute } from './linkRules';

jest.mock('@/core/config/envConfig', () => ({
  envConfig: { WEB_URL: 'https://web.example', TRUSTED_WEB_ORIGINS: 'https://event.example' },
}));

test.each([
  ['mirvo://store', 'store'],
  ['/store/history?from=mail', '/store/history?from=mail'],
  ['/community/detail?postId=3&categoryId=1', '/community/detail?postId=3&categoryId=1'],
  ['mirvo://action/app-settings', 'action/app-settings'],
  ['/web-view?uri=/event', '/web-view?uri=/event'],
  ['/web-view?uri=https://event.example/a', '/web-view?uri=https://event.example/a'],
  [
    '/modal-web-view?uri=https%3A%2F%2Fwww.tolvane.example%2Fprivacy',
    '/modal-web-view?uri=https%3A%2F%2Fwww.tolvane.example%2Fprivacy',
  ],
  // Phones show no address that a page could hide behind.
  ['mirvo://web-view?uri=https://other.example', 'web-view?uri=https://other.example'],
])('%s opens %s', (link, route) => {
  expect(toInitialRoute(link)).toBe(route);
});

test.each([
  'mirvo://',
  '/main/home',
  'https://stranger.example/store',
  '//stranger.example/login',
  '/mirvo:///stranger.example/login',
  'mirvo://https://stranger.example',
  'mirvo://javascript://%0Aalert(1)',
  '/web-view?uri=https://stranger.example&headerType=none',
  '/external-web-view/?uri=https://stranger.example',
  '/web-view?uri=.stranger.example',
  '/web-view?uri=@stranger.example',
  '/web-view?uri=https://web.example&uri=@stranger.example',
  '/web-view?uri=https://stranger.example%252F@web.example',
  '/web-view?umirvo://ri=https://stranger.example',
])('%s opens nothing', (link) => {
  expect(toInitialRoute(link)).toBeUndefined();
});

test("a stranger's address doesn't pass for a path of a front end whose address ends in a slash", () => {
  const webUrl = jest.replaceProperty(envConfig, 'WEB_URL', 'https://web.example/');
  expect(toInitialRoute('/external-web-view?uri=HTTPS://stranger.example')).toBeUndefined();
  expect(toInitialRoute('/web-view?uri=event')).toBe('/web-view?uri=event');
  webUrl.restore();
});
