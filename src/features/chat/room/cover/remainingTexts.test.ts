import { initI18n } from '@/core/i18n';

import { calcRemainTime } from '../../parts/remainTime';
import { getCountdownText, getOpeningTimeText } from './remainingTexts';

const now = new Date('2026-05-01T12:00:00Z');
const HOUR = 3600;

beforeAll(() => initI18n('ko'));
beforeEach(() => jest.useFakeTimers({ now }));
afterEach(() => jest.useRealTimers());

test.each([
  [51 * HOUR, '2일 안에 대화를 열 수 있어요', '2일 남음'],
  [48 * HOUR - 1, '47시간 안에 대화를 열 수 있어요', '47시간 남음'],
  [12 * HOUR - 1, '11시간 안에 대화를 열 수 있어요', '11:59:59'],
  [5 * 60 + 7, '5분 안에 대화를 열 수 있어요', '00:05:07'],
  [30, '', '00:00:30'],
  [0.9, '', '잠시 후 연결이 종료돼요'],
  [-5, '', '잠시 후 연결이 종료돼요'],
])('%d seconds before the end', (seconds, opening, countdown) => {
  const remain = calcRemainTime(new Date(now.valueOf() + seconds * 1000).toISOString());
  expect([getOpeningTimeText(remain), getCountdownText(remain)]).toEqual([opening, countdown]);
});
