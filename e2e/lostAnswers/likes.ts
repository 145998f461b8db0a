/*
 * Lets a woman send likes and sparks to the men of a fresh deck, one card after the other, and
 * once more from the station. The first card gets a plain like, the second has already asked her,
 * and the third gets a spark. The last write needs a like that is still listed as sent, so it has
 * to follow the first. The counts read running totals of the world's likes and connections, which
 * are not reset between writes.
 */
import { sendLike } from '../../backend/world/relations';
import { buttonsOf } from '../support/buttons';
import { meetAnew } from '../support/people';
import { textsOf } from '../support/texts';
import { findAccount, mainTabs, personOf } from '../support/user';
import { chapter, seesThatItIsDone } from './chapter';

const call = 'POST /api/mirvo/relation/v1/like';
/** How two people stand to each other is part of the other one's profile. */
const lookUp = 'GET /api/mirvo/user/v1/profile/';

export const likes = chapter({
  name: 'how a woman asks men',
  who: (market) => findAccount({ market, gender: 'F', userState: 'active' }),
  start: (account) => ({
    prepare: (backend) => {
      const { me, others } = meetAnew(backend, account, 4);
      // The second man asks her beforehand. The deck is later read by position too, with its
      // second card as the one who asks, so the two orders must agree.
      const [, asking] = others;
      if (!asking) throw new Error('Too few men');
      sendLike(backend.world, asking, me, { category: 'like', path: 'etc', tags: [] });
    },
  }),
  writes: async (app, account) => {
    const { page, backend } = app;
    const { world } = backend;
    const text = textsOf(account.market);
    const me = personOf(app, account);
    const { press, button, leaves } = buttonsOf(page);
    const isMine = ({ userId }: { userId: number }) => userId === me.id;
    const deck = world.decks.find(isMine)?.userIds ?? [];
    const [liked = '', asking = '', sparked = ''] = deck.map(
      (id) => world.people.get(id)?.nickname ?? '',
    );
    // The button on the card and the one in the dialog carry the same words; the second search is
    // kept inside the dialog so that it does not hit the card again.
    const ask = async (name: string) => {
      await press(name);
      await page.getByRole('dialog').getByRole('button', { name }).first().click();
    };
    const like = () => ask(text('친구 신청'));
    const spark = () => ask(text('스파크'));
    const sparks = () =>
      world.likes.filter((each) => isMine(each) && each.category === 'special_like').length;
    // The first card must be on screen before a press, or the like could go nowhere.
    await button(liked).waitFor();

    return {
      'relation.postLikeSend: for free': {
        call,
        lookUp,
        press: like,
        pressAgain: like,
        ends: leaves(liked),
        // Takes in her likes of every category, sparks included.
        count: () => world.likes.filter(isMine).length,
      },
      'relation.postLikeSend: to somebody who has asked': {
        call,
        lookUp,
        press: like,
        pressAgain: like,
        ends: leaves(asking),
        // Answering somebody who has asked makes a connection, so connections with her are counted
        // here and not likes.
        count: () => world.connections.filter(({ userIds }) => userIds.includes(me.id)).length,
        price: 4,
      },
      'relation.postLikeSend: a spark': {
        call,
        lookUp,
        press: spark,
        pressAgain: spark,
        ends: leaves(sparked),
        count: sparks,
        price: 8,
      },
      'relation.postLikeSend: a spark after a like': {
        call,
        lookUp,
        // The liked man has left the deck by now; he is found in the station, under the likes that
        // she has sent.
        reach: async () => {
          await mainTabs(app)
            .getByRole('tab', { name: text('스테이션') })
            .click();
          await page.getByRole('tab', { name: text('보낸 관심') }).click();
        },
        press: spark,
        pressAgain: seesThatItIsDone,
        // The spark button goes once the like has become a spark, which is also how the user sees
        // that the deed is done.
        ends: () => button(text('스파크')).waitFor({ state: 'detached' }),
        count: sparks,
        price: 8,
      },
    };
  },
});
