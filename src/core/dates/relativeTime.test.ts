import { i18n, initI18n } from '@/core/i18n';

import { getFormatTimeAgo, getTimeRemaining } from './relativeTime';

const now = new Date('2026-05-01T12:00:00Z');
const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;

/** As the server writes it: without a zone. */
const serverTime = (msFromNow: number) =>
  new Date(now.getTime() + msFromNow).toISOString().slice(0, 19);

beforeAll(() => initI18n('ko'));
beforeEach(async () => {
  await i18n.changeLanguage('ko');
  jest.useFakeTimers({ now });
});
afterEach(() => jest.useRealTimers());

test.each([
  [2 * 60 * MINUTE, '지금 막'],
  [-59_000, '지금 막'],
  [-MINUTE, '1분 전'],
  [-59 * MINUTE, '59분 전'],
  [-60 * MINUTE, '1시간 전'],
  [-DAY + MINUTE, '23시간 전'],
  [-DAY, '1일 전'],
  [-29 * DAY, '29일 전'],
  [-30 * DAY, '1개월 전'],
  [-365 * DAY, '12개월 전'],
])('%d ms from now was %s', (ms, text) => {
  expect(getFormatTimeAgo(serverTime(ms))).toBe(text);
});

test.each([
  [-1, '기간 만료'],
  [30_000, '1분 남음'],
  [59 * MINUTE, '59분 남음'],
  [90 * MINUTE, '1시간 남음'],
  [3 * DAY + 1000, '3일 남음'],
])('what ends %d ms from now has %s', (ms, text) => {
  expect(getTimeRemaining(serverTime(ms))).toBe(text);
});

test('a time with a zone counts in that zone, and an empty one says nothing', () => {
  expect(getFormatTimeAgo('2026-05-01T20:59:00+09:00')).toBe('1분 전');
  expect(getFormatTimeAgo('')).toBe('');
});

test('speaks the language of the moment', async () => {
  await i18n.changeLanguage('ja');
  expect(getFormatTimeAgo(serverTime(-3 * MINUTE))).toBe('3分前');
});
