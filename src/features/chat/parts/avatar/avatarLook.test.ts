import { getAgoDate } from '../remainTime';
import { chooseAvatarLook } from './chooseAvatarLook';
import { getRingColor, getRingProgress } from './countdownRing';

const now = new Date('2026-05-01T12:00:00Z');
const HOUR = 3600_000;
const inMs = (ms: number) => new Date(now.valueOf() + ms).toISOString();

type Chat = Parameters<typeof chooseAvatarLook>[0];

const chat = (expirationDate?: string, given: Partial<Chat> = {}): Chat => ({
  memberCount: 2,
  state: 'connected',
  data: { expirationDate } as Chat['data'],
  ...given,
});

beforeEach(() => jest.useFakeTimers({ now }));
afterEach(() => jest.useRealTimers());

test.each([
  ['two days left', chat(inMs(48 * HOUR)), 'photo', 'photo'],
  ['less than two days left', chat(inMs(48 * HOUR - 1)), 'ring', 'photo'],
  ['no time left', chat(inMs(999)), 'gone', 'photo'],
  ['no known end', chat(), 'gone', 'photo'],
  ['been opened', chat(inMs(HOUR), { state: 'open' }), 'photo', 'photo'],
  ['lost the partner', chat(inMs(HOUR), { memberCount: 1 }), 'gone', 'gone'],
])('a chat that has %s', (_name, of, mans, womans) => {
  expect([chooseAvatarLook(of, true), chooseAvatarLook(of, false)]).toEqual([mans, womans]);
});

test.each([
  [72 * HOUR, 0, '#45C576'],
  [24 * HOUR, 50, '#45C576'],
  [23 * HOUR, 52, '#FFCF87'],
  [12 * HOUR, 75, '#FFCF87'],
  [11 * HOUR, 77, '#FF6F47'],
  [-HOUR, 100, '#FF6F47'],
])('the ring %d ms before the end', (ms, progress, color) => {
  expect(getRingProgress(inMs(ms), 2)).toBe(progress);
  expect(getRingColor(1 - progress / 100)).toBe(color);
});

test('days are counted back on the calendar', () => {
  expect(getAgoDate(new Date(2026, 2, 1, 10), 2)).toEqual(new Date(2026, 1, 27, 10));
});
