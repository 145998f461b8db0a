import type { Action } from './Action';
import { checkRequestData } from './requestSchemas';

test.each<[Action, unknown]>([
  ['NAVIGATION_NAVIGATE', undefined],
  ['NAVIGATION_PUSH', { screenName: 'https://evil.example' }],
  ['NAVIGATION_PUSH', { screenName: '[a]://%0Aalert(1)', params: { a: 'javascript' } }],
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
  [
    'NAVIGATION_SET_OPTIONS',
    { gestureEnabled: false, animation: 'ios_from_right', header: 'x', gestureDirection: 'up' },
    { gestureEnabled: false, animation: 'ios_from_right' },
  ],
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
  [
    'SESSION_STORE_SESSION',
    { accessToken: 'a', refreshToken: 'r', userId: 7, profileId: null, gender: null, age: null },
    { accessToken: 'a', refreshToken: 'r', userId: 7 },
  ],
])('%s takes from %j what it knows', (action, data, checked) => {
  expect(checkRequestData(action, data)).toEqual(checked);
});

const product = { iapItem: { id: 'pack' } };

test.each<[Action, unknown]>([
  ['NAVIGATION_NAVIGATE', { screenName: 'home' }],
  ['NAVIGATION_RESET', { routes: [{ screenName: 'home' }] }],
  ['NAVIGATION_POP', undefined],
  ['NAVIGATION_SET_OPTIONS', {}],
  ['BOTTOM_SHEET_OPEN', {}],
  ['BOTTOM_SHEET_OPEN', { profile: { nickname: 'A' }, graphic: { type: 'joinWelcomePoint' } }],
  ['BOTTOM_SHEET_UPDATE', {}],
  ['BOTTOM_SHEET_OPEN_PURCHASE', undefined],
  ['BOTTOM_SHEET_OPEN_SUBSCRIPTION', { type: 'send_like' }],
  ['BOTTOM_SHEET_OPEN_TEXT_MENU', { title: 'A', textMenuList: [{ id: 'a', label: 'A' }] }],
  ['BOTTOM_SHEET_OPEN_SEND_LIKE', { title: 'A' }],
  ['BOTTOM_SHEET_OPEN_SEND_SPECIAL_LIKE', { title: 'A' }],
  ['BOTTOM_SHEET_OPEN_CONSUME_POINT', { title: 'A', point: 1, buttonTitle: 'A' }],
  ['BOTTOM_SHEET_OPEN_LOCATION_PERMISSION', undefined],
  ['BOTTOM_SHEET_OPEN_AREA_OF_ACTIVITY_SELECT', undefined],
  ['STATUS_BAR_SET_BACKGROUND_COLOR', { color: 'red' }],
  ['STATUS_BAR_SET_HIDDEN', { hidden: true }],
  ['STATISTICS_LOG', { eventName: 'a' }],
  [
    'STATISTICS_LOG_PURCHASE',
    { orderId: 'a', productId: 'a', price: 1, currency: 'KRW', receiptDetail: 'a' },
  ],
  ['STATISTICS_CONVERSION', { code: 'a' }],
  ['STATISTICS_UPDATE_USER_PROPERTIES', undefined],
  ['SESSION_STORE_SESSION', {}],
  ['SESSION_REFRESH_SESSION', {}],
  ['SESSION_REFRESH_SESSION', null],
  ['STORE_PURCHASE', { product }],
  ['STORE_SUBSCRIPTION', { product }],
  ['VIBRATION_VIBRATE', { pattern: 3 }],
  ['VIBRATION_HAPTIC', undefined],
  ['PERMISSION_REQUEST', { permission: 'a' }],
  ['PERMISSION_REQUEST_NOTIFICATIONS', undefined],
])('%s needs no more than %j', (action, data) => {
  expect(() => checkRequestData(action, data)).not.toThrow();
});
