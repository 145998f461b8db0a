import type { ChatListMessage } from './listMessages';
import type { ChatChannel } from '../../service/ChatChannel';
import { injectHardDeleteNotice } from './hardDeletedHistory';

const message = (id: string, type: ChatListMessage['type'], isMy = false): ChatListMessage => ({
  id,
  type,
  state: 'delivered',
  senderType: 'user',
  isMy,
  createdAt: 5,
  shouldShowTime: false,
  shouldShowDate: false,
});

const context = {
  channel: { createdAt: 1 } as ChatChannel,
  isAllMessagesLoaded: true,
  userId: 'mirvo_1',
};

const [notice, opening] = ['__hard_delete_notice__', '__hard_delete_open__'];
const hello = message('hello', 'body');
const myOpening = message('mine', 'open', true);

test.each<
  [string, ChatListMessage[], Partial<Parameters<typeof injectHardDeleteNotice>[1]>, string[]]
>([
  ['older pages remain', [hello], { isAllMessagesLoaded: false }, ['hello']],
  [
    'the beginning is there',
    [hello, myOpening, message('start', 'connected')],
    {},
    ['hello', 'mine', 'start'],
  ],
  ['my opening is there', [myOpening, hello], {}, ['hello', notice, 'mine']],
  [
    'I opened it twice',
    [myOpening, hello, message('first', 'open', true)],
    {},
    ['hello', 'first', notice, 'mine'],
  ],
  [
    'the partner opened it',
    [hello, message('theirs', 'open')],
    {},
    ['hello', 'theirs', notice, opening],
  ],
  ['everything is gone', [], {}, [notice, opening]],
  ['nobody ever wrote', [], { showNotice: false }, [opening]],
])('the top of the list when %s', (_name, messages, changes, expected) => {
  const shown = injectHardDeleteNotice(messages, { ...context, ...changes });
  expect(shown.map(({ id }) => id)).toEqual(expected);
});

test('a made opening is mine and as old as the chat', () => {
  expect(injectHardDeleteNotice([], context).at(-1)).toMatchObject({
    type: 'open',
    isMy: true,
    senderUserId: 'mirvo_1',
    createdAt: 1,
  });
});
