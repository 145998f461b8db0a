import type { Action } from './Action';
import { checkRequestData } from './requestSchemas';

test.each<[Action, unknown]>([
  ['NAVIGATION_NAVIGATE', undefined],
  ['NAVIGATION_PUSH', { screenName: 'https://evil.example' }],
  ['NAVIGATION_PUSH', { screenName: ' JavaScript:alert(1)' }],
  ['NAVIGATION_REPLACE', { screenName: '//evil.example' }],
  ['NAVIGATION_RESET', { routes: [{ screenName: 'main/home' }, { screenName: 'tel:110' }] }],
  ['NAVIGATION_POP', 0],
  ['SESSION_STORE_SESSION', { accessToken: null }],
  ['SESSION_STORE_SESSION', { userState: 'admin' }],
  ['BOTTOM_SHEET_OPEN', { image: { source: 'file:///etc/hosts', position: 'header' } }],
  ['STORE_PURCHASE', { product: 'all' }],
])('%s refuses %j', (action, data) => {
  expect(() => checkRequestData(action, data)).toThrow(action);
});

test.each<[Action, unknown, unknown]>([
  [
    'NAVIGATION_PUSH',
    { screenName: '/profile-card?from=a:b', params: { profileId: 5 } },
    { screenName: '/profile-card?from=a:b', params: { profileId: 5 } },
  ],
  ['NAVIGATION_SET_OPTIONS', { gestureEnabled: false, header: 'x' }, { gestureEnabled: false }],
  [
    'BOTTOM_SHEET_OPEN_PURCHASE',
    { title: 'a', description: null, customHeaderComponent: {}, onPressPrimary: 1 },
    { title: 'a', description: undefined },
  ],
  [
    'SESSION_STORE_SESSION',
    { accessToken: 'a', userStateMeta: null, state: 'refreshing' },
    { accessToken: 'a', userStateMeta: undefined },
  ],
])('%s takes from %j what it knows', (action, data, checked) => {
  expect(checkRequestData(action, data)).toEqual(checked);
});
