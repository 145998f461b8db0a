/*
 * Takes a man through his cards of the day, where he passes, likes and blocks, and then through
 * the station, where he accepts a like and hides one that he sent. Each woman has a part fixed by
 * her place in the deck, and preparation gives the fourth a like for him. The station steps build
 * on the earlier ones: the like that is hidden is the one sent from the deck, and the tab for sent
 * likes is reached from the station already open.
 */
import { currentDeck } from '../../backend/world/decks';
import { rate, sendLike } from '../../backend/world/relations';
import { buttonsOf } from '../support/buttons';
import { meetAnew } from '../support/people';
import { textsOf } from '../support/texts';
import { findAccount, mainTabs, personOf } from '../support/user';
import { chapter, seesThatItIsDone } from './chapter';

/** How two people stand to each other is part of the other one's profile. */
const lookUp = 'GET /api/mirvo/user/v1/profile/';

/** First what the cards of the day bring, then the station. */
export const people = chapter({
  name: 'what a man does to people',
  who: (market) => findAccount({ market, gender: 'M', userState: 'active' }),
  start: (account) => ({
    prepare: (backend) => {
      const { me, others } = meetAnew(backend, account, 5);
      // The first three are skipped because nothing has to happen with them beforehand. The fourth
      // has asked him, and the fifth has rated him well.
      const [, , , accepted, passed] = others;
      if (!accepted || !passed) throw new Error('Too few women');
      sendLike(backend.world, accepted, me, { category: 'like', path: 'etc', tags: [] });
      rate(backend.world, passed, me, { type: 'up', isQaCard: false });
    },
  }),
  writes: async (app, account) => {
    const { page, backend } = app;
    const { world } = backend;
    const text = textsOf(account.market);
    const me = personOf(app, account);
    const names = currentDeck(world, me).userIds.map((id) => world.people.get(id)?.nickname ?? '');
    // Named by place in the deck, so the fourth must be the woman whose like was prepared. The one
    // called passed here is the first card, not the fifth woman who bears that name in the
    // preparation.
    const [passed = '', liked = '', blocked = '', accepted = ''] = names;
    const { button: person, press, leaves } = buttonsOf(page);
    // The confirming button is found by the comma after the words, which the button on the card
    // does not need to have.
    const like = async () => {
      await press(text('친구 신청'));
      await page.getByRole('button', { name: `${text('친구 신청')},` }).click();
    };
    const isMine = ({ userId }: { userId: number }) => userId === me.id;
    await person(passed).waitFor();

    return {
      'match.postMatchCardPass': {
        call: 'POST /api/mirvo/match/v1/card/pass',
        press: () => press(text('넘기기')),
        ends: leaves(passed),
        // Counts people, not passes: two passes of the same woman give 1, while a second press
        // that hits the next card gives 2.
        count: () => new Set(world.passes.filter(isMine).map((pass) => pass.targetUserId)).size,
      },
      'relation.postLikeSend': {
        call: 'POST /api/mirvo/relation/v1/like',
        lookUp,
        press: like,
        pressAgain: like,
        ends: leaves(liked),
        count: () => world.likes.filter(isMine).length,
        price: 4,
      },
      'block.postBlock': {
        call: 'POST /api/mirvo/user/v1/block',
        // The menu entry and the confirming button have the same name. Waiting for the question
        // makes sure that the next press confirms and does not open the menu entry again.
        reach: async () => {
          await person(blocked).click();
          await press(text('더보기'));
          await press(text('차단하기'));
          await page.getByText(text('차단하시겠어요?')).waitFor();
        },
        press: () => press(text('차단하기')),
        pressAgain: async () => {
          // A press that follows too fast is not taken.
          await page.waitForTimeout(350);
          await press(text('차단하기'));
        },
        // The question has to close first; only then does the missing card tell that the block is
        // through.
        ends: async () => {
          await page.getByText(text('차단하시겠어요?')).waitFor({ state: 'hidden' });
          await leaves(blocked)();
        },
        count: () => world.blocks.filter(isMine).length,
      },
      'relation.postLikeAccept': {
        call: 'POST /api/mirvo/relation/v1/like',
        lookUp,
        reach: () =>
          mainTabs(app)
            .getByRole('tab', { name: text('스테이션') })
            .click(),
        press: () => press(text('수락하기')),
        pressAgain: seesThatItIsDone,
        ends: leaves(accepted),
        // Accepting turns her like into a connection, so connections with him are counted although
        // the call is that of a like.
        count: () => world.connections.filter(({ userIds }) => userIds.includes(me.id)).length,
      },
      'relation.deleteStationSendLike': {
        call: 'DELETE /api/mirvo/relation/v1/station/send-like',
        // No way to the station is needed, because accepting has left it open.
        reach: () => page.getByRole('tab', { name: text('보낸 관심') }).click(),
        press: () => press(text('삭제')),
        pressAgain: seesThatItIsDone,
        ends: leaves(liked),
        // The like stays in the table and is just hidden from him, so the marks are counted and
        // not the missing rows.
        count: () => world.likes.filter((like) => like.hiddenFrom.includes(me.id)).length,
      },
    };
  },
});
