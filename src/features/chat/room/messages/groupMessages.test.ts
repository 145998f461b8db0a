import type { ChatMessage } from '../../service/chatMessage';
import { groupMessages } from './groupMessages';
import { findNeighbours, findSharpCorners } from './listMessages';

const me = 'mirvo_1';
const partner = 'mirvo_2';

/** Written in the order in which people say them; lists hold them newest first. */
const conversation = (...lines: [senderUserId: string, localTime: string][]) =>
  groupMessages(
    lines
      .map(([senderUserId, localTime], index): ChatMessage => ({
        id: String(index),
        type: 'body',
        state: 'delivered',
        senderUserId,
        content: 'hi',
        createdAt: new Date(localTime).valueOf(),
        senderType: 'user',
      }))
      .reverse(),
    me,
  );

const oldestFirst = <T>(list: readonly T[]) => [...list].reverse();

test('a time stands under the last of what one person writes within a minute', () => {
  const messages = conversation(
    [me, '2026-05-01T10:00:00'],
    [me, '2026-05-01T10:00:59'],
    [me, '2026-05-01T10:01:00'],
    [partner, '2026-05-01T10:01:10'],
    [me, '2026-05-01T10:01:20'],
  );
  const shown = oldestFirst(messages).map(({ shouldShowTime }) => shouldShowTime);
  expect(shown).toEqual([false, true, true, true, true]);
});

test('a day ends where the next message is of another one, and nowhere after the newest', () => {
  const messages = conversation(
    [me, '2026-05-01T23:59:59'],
    [me, '2026-05-02T00:00:00'],
    [me, '2027-05-02T00:00:00'],
  );
  const ends = oldestFirst(messages).map(({ shouldShowDate }) => shouldShowDate);
  expect(ends).toEqual([true, true, false]);
});

test('bubbles of one run join with sharp corners', () => {
  const now = '2026-05-01T10:00:00';
  const messages = conversation([partner, now], [me, now], [me, now], [me, now]);
  const corners = messages.map(({ isMy }, index) =>
    findSharpCorners(isMy, findNeighbours(messages, index)),
  );
  expect(oldestFirst(corners)).toEqual([
    ['left-bottom'],
    ['right-bottom'],
    ['right-top', 'right-bottom'],
    ['right-top'],
  ]);
});
