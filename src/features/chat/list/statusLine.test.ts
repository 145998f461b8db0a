import { initI18n } from '@/core/i18n';

import { getStatusLine, isPast } from './statusLine';

const now = new Date('2026-05-01T12:00:00Z');
const HOUR = 3600_000;
const man = { isMan: true, isIdentityVerified: true };
const woman = { ...man, isMan: false };

type Chat = Parameters<typeof getStatusLine>[0];
type Message = NonNullable<Chat['lastMessage']>;

const say = (content: string, type: Message['type'] = 'body') => ({ type, content }) as Message;

const chat = (given: Partial<Chat> = {}): Chat => ({
  memberCount: 2,
  createdAt: now.valueOf() - 3 * HOUR,
  lastMessage: say('', 'connected'),
  ...given,
});

const endingIn = (ms: number) =>
  chat({ data: { expirationDate: new Date(now.valueOf() + ms).toISOString() } as Chat['data'] });

beforeAll(() => initI18n('ko'));
beforeEach(() => jest.useFakeTimers({ now }));
afterEach(() => jest.useRealTimers());

test.each([
  [53 * HOUR, '연결됨･2일 남음', false],
  [48 * HOUR - 1, '연결됨･47시간 남음', false],
  [HOUR - 1, '연결됨･59분 남음', false],
  [30_000, '잠시 후 연결이 종료돼요', false],
  [999, '연결 종료', true],
])('only a man sees that a connection ends in %d ms', (ms, text, isOver) => {
  const ending = endingIn(ms);
  expect([getStatusLine(ending, man), isPast(ending, man)]).toEqual([text, isOver]);
  expect([getStatusLine(ending, woman), isPast(ending, woman)]).toEqual([
    '3시간 전 친구가 되었어요',
    false,
  ]);
});

test.each([
  ['whose partner has left', chat({ memberCount: 1, lastMessage: say('안녕') }), '대화 종료'],
  ['just opened', chat({ lastMessage: say('', 'open') }), '대화가 가능해요'],
  ['with text', chat({ lastMessage: say(' 안녕\n\n  반가워요 \r\n!') }), '안녕 반가워요 !'],
  ['that names no end', chat(), '3시간 전 친구가 되었어요'],
  ['without messages', chat({ lastMessage: undefined }), '3시간 전 친구가 되었어요'],
])('a chat %s', (_name, of, text) => {
  expect(getStatusLine(of, man)).toBe(text);
});

test('whoever has not shown who they are reads no messages', () => {
  const reader = { isMan: false, isIdentityVerified: false };
  expect(getStatusLine(chat({ lastMessage: say('비밀') }), reader)).toBe(
    '상대가 메시지를 보냈어요',
  );
});

test('a chat whose messages have all been deleted stays open', () => {
  const emptied = chat({ lastMessage: undefined });
  jest.setSystemTime(new Date('2026-07-12T14:59:59.999Z'));
  expect(getStatusLine(emptied, man)).toContain('친구가 되었어요');
  jest.setSystemTime(new Date('2026-07-12T15:00:00Z'));
  expect(getStatusLine(emptied, man)).toBe('대화가 가능해요');
});
