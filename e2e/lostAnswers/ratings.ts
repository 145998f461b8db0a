import type { Gender } from '../../src/core/api/records/common';
import { ratingsPerPoint } from '../../backend/world/decks';
import { buttonsOf } from '../support/buttons';
import { meetAnew } from '../support/people';
import { textsOf } from '../support/texts';
import { findAccount, mainTabs, personOf } from '../support/user';
import { chapter } from './chapter';

/** First on the card of somebody, then in the deck. There the last one that is missing for a free biscuit. */
const ratingsOf = (gender: Gender, name: string) =>
  chapter({
    name,
    who: (market) => findAccount({ market, gender, userState: 'active' }),
    start: (account) => ({
      prepare: (backend) => {
        const { world } = backend;
        const { me, others } = meetAnew(backend, account, 3);
        const [, first, second] = others;
        if (!first || !second) throw new Error('Too few people');
        world.ratingRounds.add({
          userId: me.id,
          startsAt: world.now(),
          userIds: [first.id, second.id],
        });
        const strangers = world.people
          .filter(({ gender, market }) => gender === me.gender || market !== me.market)
          .slice(0, ratingsPerPoint[me.gender] - 2);
        for (const { id } of strangers)
          world.ratings.add({
            userId: me.id,
            targetUserId: id,
            at: 0,
            type: 'down',
            isQaCard: false,
            isRead: true,
            hiddenFrom: [],
          });
      },
    }),
    writes: async (app, account) => {
      const { page, backend } = app;
      const { world } = backend;
      const text = textsOf(account.market);
      const me = personOf(app, account);
      const isMan = me.gender === 'M';
      const { press, button } = buttonsOf(page);
      const isMine = ({ userId }: { userId: number }) => userId === me.id;
      const ratings = () => world.ratings.filter(isMine).length;
      const [met = 0] = world.decks.find(isMine)?.userIds ?? [];
      const [next = 0] = world.ratingRounds.find(isMine)?.userIds ?? [];
      const nameOf = (userId: number) => world.people.get(userId)?.nickname ?? '';
      const nextCard = page.getByText(nameOf(next), { exact: true }).filter({ visible: true });
      const report = () => press(text('신고하기'));
      const star = text('별 {{total}}개 중 {{value}}개', '5').replace('{{total}}', '5');
      const rateUp = () => press(isMan ? text('호감이에요') : star);
      const inDeck = {
        call: 'POST /api/mirvo/relation/v1/rating',
        reach: async () => {
          await press(text('뒤로 가기'));
          await mainTabs(app)
            .getByRole('tab', { name: text('평가') })
            .click();
          await press(text('지금 친구 둘러보기'));
          await nextCard.first().waitFor();
        },
        press: async () => {
          if (isMan) return press(text('호감이에요'));
          const stars = page.getByRole('slider', { name: text('별점') }).filter({ visible: true });
          for (let star = 0; star < 5; star += 1) await stars.first().press('ArrowRight');
          return stars.first().press('Enter');
        },
        ends: () => nextCard.first().waitFor({ state: 'detached' }),
        count: ratings,
        price: -1,
      } as const;

      await button(nameOf(met)).waitFor();

      return {
        'relation.postRating': {
          call: 'POST /api/mirvo/relation/v1/rating',
          reach: () => press(nameOf(met)),
          press: rateUp,
          pressAgain: rateUp,
          ends: () => page.getByText(text('으로 평가했어요')).waitFor(),
          count: ratings,
        },
        'report.postReport': {
          call: 'POST /api/mirvo/user/v1/report',
          reach: async () => {
            await press(text('더보기'));
            await report();
            await page.getByText(text('허위 프로필, 스팸')).click();
          },
          press: report,
          pressAgain: report,
          ends: async () => {
            await button(text('신고가 접수되었어요')).waitFor();
            await page.getByRole('dialog').waitFor({ state: 'hidden' });
          },
          count: () => world.reports.filter(isMine).length,
        },
        'relation.postRatingMan': isMan ? inDeck : undefined,
        'relation.postRating: for a free biscuit': isMan ? undefined : inDeck,
      };
    },
  });

export const mensRatings = ratingsOf('M', 'whom a man rates or reports');
export const womensRatings = ratingsOf('F', 'whom a woman rates or reports');
