/*
 * Buys biscuits or a plan, either for their own sake or because a chat cannot be opened without
 * them. Both chapters take two waiting chats from one helper, which supplies the way to a chat,
 * the sign that it is open and its count; the first chat is used up by the opening, the second by
 * a purchase made on the way. The purse or the plan is wiped between them, so that the second
 * purchase is needed again. Repeated presses in the store entries do not pay a second time.
 */
import type { Account } from '../../backend/accounts';
import type { Connection } from '../../backend/world/rows';
import { prices } from '../../backend/world/wallet';
import type { RunningApp } from '../support/startApp';
import { textsOf } from '../support/texts';
import { findAccount, personOf } from '../support/user';
import { chapter } from './chapter';

const connectionCalls = '/api/mirvo/relation/v1/connection';
const unclear = '결제 결과를 확인하지 못했어요. 다시 시도해주세요';

/** Chats that wait to be opened, each on its screen. */
function waitingChats({ page, url, backend }: RunningApp, account: Account) {
  const { world } = backend;
  const me = personOf({ backend }, account);
  // A waiting chat is his or hers, has neither been opened nor ended, and has time left on the
  // world's clock.
  const isWaiting = ({ userIds, openedBy, endedBy, expiresAt }: Connection) =>
    userIds.includes(me.id) &&
    openedBy === undefined &&
    endedBy === undefined &&
    expiresAt > world.now();
  const opener = page.getByRole('button', { name: textsOf(account.market)('대화 열기') });
  // The chats are picked once, when the helper is called, so one that is opened later keeps its
  // place in the list.
  const chats = world.connections.filter(isWaiting).map((chat) => ({
    reach: async () => {
      // The channel's address is encoded because it travels as a query value, where signs such as
      // & would cut it short.
      await page.goto(`${url}/chat-room?chatRoomURI=${encodeURIComponent(chat.channelUrl)}`);
      await opener.waitFor();
    },
    ends: () => opener.waitFor({ state: 'detached' }),
    count: () => (chat.openedBy === me.id ? 1 : 0),
  }));
  // The opener is not tied to a chat; it stands for the button of whichever chat is on screen.
  return { opener, chats };
}

/** Pays in the store's own window. */
const pay = ({ page }: RunningApp, market: 'KR' | 'JP') =>
  page
    .getByRole('dialog')
    .getByRole('button', { name: market === 'KR' ? '구매' : '購入', exact: true })
    .click();

export const packs = chapter({
  name: 'what is bought with an empty purse',
  who: (market) =>
    findAccount({ market, gender: market === 'KR' ? 'M' : 'F', userState: 'active' }),
  start: () => ({ path: '/main/chat-list' }),
  writes: async (app, account) => {
    const { page, url, backend } = app;
    const { world } = backend;
    const { market } = account;
    const text = textsOf(market);
    const me = personOf(app, account);
    // Uses up the free opening, without which the empty purse would not matter.
    world.freeUses.add({ userId: me.id, action: 'open_connection', at: world.now() });
    // Sets what is left in each lot to 0 and keeps the lots. It is called again later, as the
    // first purchase can leave something over.
    const emptyPurse = () => {
      for (const lot of world.pointLots.filter(({ userId }) => userId === me.id)) lot.left = 0;
    };
    emptyPurse();

    const { opener, chats } = waitingChats(app, account);
    const [chat, other] = chats;
    if (!chat || !other) throw new Error('The account has too few chats');
    const start = page.getByRole('button', { name: text('대화 시작') });
    const open = async () => {
      await opener.click();
      await start.click();
    };
    // Anchored at the start only, so whatever follows the number of biscuits in the label does not
    // matter.
    const name = new RegExp(`^${text('비스킷 {{value}}개', '20')}`);
    const pack = page.getByRole('button', { name });
    const buy = page.getByRole('button', { name: text('구매하기'), exact: true });
    const buyForChat = async () => {
      await page.getByRole('radio', { name }).click();
      await buy.click();
      await pay(app, market);
    };

    // Spreading a chat brings its reach, ends and count, and the entry adds the call and the
    // presses.
    return {
      // What is lost is the refusal: the next press has to hear it.
      'connection.putConnection: with too few biscuits': {
        ...chat,
        call: `PUT ${connectionCalls}`,
        lookUp: `GET ${connectionCalls}`,
        press: open,
        // The purse is still empty, so opening leads to the offer. After paying, the start button
        // is pressed once more, because buying alone does not open the chat. The price is what
        // opening costs less the 20 biscuits that come in.
        pressAgain: async () => {
          await open();
          await buyForChat();
          await start.click();
        },
        price: prices.open_connection - 20,
      },
      'store.postItem: for a chat': {
        call: 'POST /api/mirvo/store/v1/item',
        // The purse must be empty before the chat is opened, or the app would open it without
        // offering a pack.
        reach: async () => {
          emptyPurse();
          await other.reach();
          await open();
        },
        press: buyForChat,
        failure: text(unclear),
        // Buys again without going through the store's window: the first payment has to be enough.
        pressAgain: () => buy.click(),
        // The purchase leads back to the start button, and the chat opens with the new biscuits,
        // which is why the price contains both.
        ends: async () => {
          await start.click();
          await other.ends();
        },
        // A running total that the next entry goes on from, so a purchase booked twice raises it
        // by 2.
        count: () => me.purchases.length,
        price: prices.open_connection - 20,
      },
      'store.postItem': {
        call: 'POST /api/mirvo/store/v1/item',
        reach: () => page.goto(`${url}/store`),
        press: async () => {
          await pack.click();
          await pay(app, market);
        },
        failure: text(unclear),
        pressAgain: () => pack.click(),
        ends: () => page.getByText(text('결제가 완료되었어요')).waitFor(),
        count: () => me.purchases.length,
        price: -20,
      },
    };
  },
});

export const plans = chapter({
  name: 'a plan, and the chat that it opens,',
  markets: ['JP'],
  who: (market) => findAccount({ market, gender: 'M', userState: 'active' }),
  start: () => ({ path: '/subscription' }),
  writes: async (app, account) => {
    const { page } = app;
    const text = textsOf(account.market);
    const me = personOf(app, account);
    const subscribe = page.getByRole('button', { name: text('베이직 플랜') });
    // Both chats are chosen before there is a plan; the first is opened with the plan, the second
    // calls for a new one.
    const { opener, chats } = waitingChats(app, account);
    const [chat, other] = chats;
    if (!chat || !other) throw new Error('The account has too few chats');
    const subscribeForChat = page.getByRole('button', { name: text('구독하기') });

    return {
      'store.postStoreSubscription': {
        call: 'POST /api/mirvo/store/v1/subscription',
        lookUp: 'GET /api/mirvo/store/v1/subscription',
        reach: () => subscribe.waitFor(),
        press: async () => {
          await subscribe.click();
          await pay(app, account.market);
        },
        failure: text(unclear),
        pressAgain: () => subscribe.click(),
        // Waits for the message and for the mark of the current plan, so the page must also have
        // taken in the new state.
        ends: async () => {
          await page.getByText(text('구독 결제가 완료되었어요')).waitFor();
          await page.getByText(text('현재 구독')).waitFor();
        },
        count: () => (me.subscription ? 1 : 0),
      },
      'connection.putConnection: with a plan': {
        ...chat,
        call: `PUT ${connectionCalls}`,
        lookUp: `GET ${connectionCalls}`,
        // With a plan one click opens the chat, and no start button follows.
        press: () => opener.click(),
        // News of the chat may show that it is open before the user has pressed.
        pressAgain: () =>
          opener.evaluateAll((openers: HTMLElement[]) => openers.forEach((one) => one.click())),
      },
      'store.postStoreSubscription: for a chat': {
        call: 'POST /api/mirvo/store/v1/subscription',
        lookUp: 'GET /api/mirvo/store/v1/subscription',
        // The plan is removed from the world and the browser's record of purchases from its
        // storage, before loading the chat starts the app anew. If either stayed, the app could
        // still act on the old plan and the offer might not appear.
        reach: async () => {
          me.subscription = undefined;
          await page.evaluate(() => localStorage.removeItem('store.purchases'));
          await other.reach();
          await opener.click();
        },
        press: async () => {
          await subscribeForChat.click();
          await pay(app, account.market);
        },
        failure: text(unclear),
        // Pressed without a second payment, as in the other store entries; the chat that opens
        // afterwards is the sign of success.
        pressAgain: () => subscribeForChat.click(),
        ends: other.ends,
        count: () => (me.subscription ? 1 : 0),
      },
    };
  },
});
