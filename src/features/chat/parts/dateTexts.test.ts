import { initI18n } from '@/core/i18n';

import { formatDay, getAmpmDateString, timeAgo } from './dateTexts';

beforeAll(() => initI18n('ko'));
beforeEach(() => jest.useFakeTimers({ now: new Date('2026-03-01T10:00:00') }));
afterEach(() => jest.useRealTimers());

test.each([
  ['00:05', '오전 12:05'],
  ['11:59', '오전 11:59'],
  ['12:30', '오후 12:30'],
  ['13:07', '오후 1:07'],
])('%s is read as %s', (time, text) => {
  expect(getAmpmDateString(new Date(`2026-03-01T${time}:00`).valueOf())).toBe(text);
});

test.each([
  ['2026-03-01T00:00:00', '오늘'],
  ['2026-02-28T23:59:59', '어제'],
  ['2026-02-27T23:59:59', '2026년 2월 27일'],
  ['2025-03-01T10:00:00', '2025년 3월 1일'],
])('the day of %s is %s', (time, text) => {
  expect(formatDay(new Date(time))).toBe(text);
});

test('a time counts from now, one ahead of this device too', () => {
  expect(timeAgo(Date.now() - 3_600_000)).toBe('1시간 전');
  expect(timeAgo(Date.now() + 3_600_000)).toBe('지금 막');
});
