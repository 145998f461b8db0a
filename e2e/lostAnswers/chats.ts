/*
 * Drives a member's chat list and chat rooms through a series of writes, and tells for each write
 * how to cause it on screen, how the screen looks once it is done, and how to count its effect in
 * the backend's world. The chats are picked first, by state, so the later steps work on rows
 * already chosen. The writes lean on the screen that the one before leaves behind: opening ends
 * inside the waiting chat, the message is typed there, and going back gives the list from which
 * the others start. Refunds must leave no notice behind, because the next one waits for the same
 * words.
 */
import { entryText, unreadCount } from '../../backend/chat/rooms';
import type { Connection } from '../../backend/world/rows';
import { prices } from '../../backend/world/wallet';
import { until } from '../support/expect';
import { textsOf } from '../support/texts';
import { findAccount, personOf } from '../support/user';
import { chapter } from './chapter';

const chatCalls = '/api/mirvo/chat/v1/channels';
const connectionCalls = '/api/mirvo/relation/v1/connection';

/**
 * A chat that was never opened and one that has ended both fail this test, so its negation alone
 * does not mean ended.
 */
const isOpen = ({ openedBy, endedBy }: Connection) =>
  openedBy !== undefined && endedBy === undefined;

/** Whoever pays for opening a chat: men in Korea, women in Japan. */
export const chats = chapter({
  name: 'what friends do in their chats',
  who: (market) =>
    findAccount({ market, gender: market === 'KR' ? 'M' : 'F', userState: 'active' }),
  start: () => ({ path: '/main/chat-list' }),
  writes: async (app, account) => {
    const { page, backend } = app;
    const { world } = backend;
    const text = textsOf(account.market);
    const me = personOf(app, account);
    // Women open one chat a day for nothing.
    world.freeUses.add({ userId: me.id, action: 'open_connection', at: world.now() });

    // Throws during set-up if no chat fits, before anything is pressed. The row is a locator,
    // looked up anew at each use, so it survives a redrawn list; it relies on the friend's
    // nickname standing in a single link.
    const find = (isWanted: (chat: Connection) => boolean) => {
      const chat = world.connections.find((each) => each.userIds.includes(me.id) && isWanted(each));
      const friend = world.people.get(chat?.userIds.find((id) => id !== me.id) ?? 0);
      if (!chat || !friend) throw new Error('The account has no such chat');
      const row = page.getByRole('link').filter({ hasText: friend.nickname });
      return { chat, row };
    };
    // The expiry is compared with the world's clock, so a chat that has run out is not taken for
    // one that can still be opened.
    const waiting = find(({ openedBy, endedBy, expiresAt }) => {
      return openedBy === undefined && endedBy === undefined && expiresAt > world.now();
    });
    const unread = find((chat) => isOpen(chat) && unreadCount(world, chat, me.id) > 0);
    // Must differ from the unread chat, because leaving removes the row that the reading step
    // uses. A reply is required, which also keeps this chat apart from the silent one.
    const left = find((chat) => isOpen(chat) && chat !== unread.chat && !!chat.repliedAt);
    const isSilent = ({ openedBy, repliedAt, isMalicious }: Connection) =>
      openedBy === me.id && !repliedAt && !isMalicious;
    const silent = find((chat) => isOpen(chat) && isSilent(chat));
    // Since isSilent demands that the user opened the chat, failing isOpen can here only mean that
    // it has an end.
    const ended = find((chat) => !isOpen(chat) && isSilent(chat));

    // Several visible buttons may share a name, and a click on more than one match throws; the
    // last in document order is taken.
    const button = (name: string) =>
      page.getByRole('button', { name, exact: true }).filter({ visible: true }).last();
    const opener = page.getByRole('button', { name: text('대화 열기') });
    const again = button(text('다시 보내기'));
    const message = 'Only once';
    const enter = async ({ row }: typeof waiting) => {
      await row.click();
      await page.getByRole('textbox').waitFor();
    };
    const back = () => page.goBack();
    const confirmLeaving = () =>
      page
        .getByRole('dialog')
        .getByRole('button', { name: text('나가기'), exact: true })
        .click();
    const leave = async () => {
      await button(text('더보기')).click();
      await button(text('대화 나가기')).click();
      await confirmLeaving();
    };
    const leaveForRefund = async () => {
      await button(text('나가고 보상 받기')).click();
      await confirmLeaving();
    };
    const open = async () => {
      await opener.click();
      await page.getByRole('button', { name: text('대화 시작') }).click();
    };
    const isOpened = () => opener.waitFor({ state: 'detached' });
    // Counts the room's entries that contain the text, so a message stored twice gives 2 where one
    // sending gives 1.
    const entries = ({ chat }: typeof waiting, part: string) =>
      chat.room.entries.filter((entry) => entry.text.includes(part)).length;
    // The notice has to be seen first, since waiting for something to be detached succeeds at once
    // if it has not come yet. Waiting for it to go keeps the next refund from taking this notice
    // for its own.
    const isRefunded = async ({ row }: typeof waiting) => {
      const notice = page.getByText(text('대화방에 사용된 재화가 보상되었어요'));
      await notice.waitFor();
      await row.waitFor({ state: 'detached' });
      await notice.waitFor({ state: 'detached' });
    };

    return {
      'connection.putConnection': {
        call: `PUT ${connectionCalls}`,
        lookUp: `GET ${connectionCalls}`,
        reach: async () => {
          await waiting.row.click();
          await opener.waitFor();
        },
        press: open,
        // News of the chat may show that it is open before the user has pressed.
        pressAgain: () => Promise.race([open(), isOpened()]),
        ends: isOpened,
        count: () => entries(waiting, entryText('Open')),
        price: prices.open_connection,
      },
      'chatService.sendUserMessage': {
        call: `POST ${chatCalls}`,
        lookUp: `GET ${chatCalls}`,
        // No step leads here: the text box is that of the chat which the step before has opened.
        press: async () => {
          await page.getByRole('textbox').fill(message);
          await button(text('메시지 보내기')).click();
        },
        failure: text('메시지 전송에 실패했습니다. 다시 시도해주세요.'),
        pressAgain: () => again.click(),
        // The button for sending again must go before the message is looked for. Going back at the
        // end matters, as the next write clicks a row of the list.
        ends: async () => {
          await again.waitFor({ state: 'detached' });
          // More than one would fail.
          await page
            .getByRole('group', { name: text('보낸 메시지') })
            .getByText(message)
            .waitFor();
          await back();
        },
        count: () => entries(waiting, message),
      },
      'chatService.markAsRead': {
        call: `POST ${chatCalls}`,
        // Entering the chat is the whole deed; the app marks it as read without a further press.
        press: () => unread.row.click(),
        ends: async () => {
          await page.getByRole('textbox').waitFor();
          await back();
          // The row's text ends in a digit while it shows a count: a row ending in 3 matches, one
          // ending in a word does not.
          await until(
            'the list counts none',
            async () => !/\d$/.test(await unread.row.innerText()),
          );
        },
        // Turns a state into a number: 0 while something is unread, 1 once nothing is.
        count: () => (unreadCount(world, unread.chat, me.id) === 0 ? 1 : 0),
      },
      'connection.deleteConnection': {
        call: `DELETE ${connectionCalls}`,
        reach: () => enter(left),
        press: leave,
        pressAgain: leave,
        ends: () => left.row.waitFor({ state: 'detached' }),
        count: () => entries(left, entryText('disconnected')),
      },
      'chatService.leave': {
        call: `POST ${chatCalls}`,
        lookUp: `GET ${chatCalls}`,
        reach: () => enter(silent),
        press: leaveForRefund,
        pressAgain: leaveForRefund,
        ends: () => isRefunded(silent),
        // Leaving takes the user out of the room's members, which turns 0 into 1. The price below
        // is negative because the cost of opening comes back.
        count: () => (silent.chat.room.memberIds.includes(me.id) ? 0 : 1),
        price: -prices.open_connection,
      },
      'connection.postConnectionReward': {
        call: `POST ${connectionCalls}/reward`,
        reach: () => enter(ended),
        press: leaveForRefund,
        pressAgain: leaveForRefund,
        ends: () => isRefunded(ended),
        count: () => (ended.chat.isRewarded ? 1 : 0),
        price: -prices.open_connection,
      },
    };
  },
});
