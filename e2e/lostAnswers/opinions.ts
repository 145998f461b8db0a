/*
 * Has a man review a tag that he carries, delete that review, and rate a person by answering a
 * question. Preparation clears his earlier opinions and answers and sets up a round with a single
 * woman, so the counts start from nothing. The deletion needs the review that the first write
 * leaves, both in the world and on the screen. Outside Korea just the rating takes place.
 */
import { answersOf } from '../../backend/world/questions';
import { rankedTags } from '../../backend/world/tags';
import { textsOf } from '../support/texts';
import { findAccount, mainTabs, personOf } from '../support/user';
import type { Write } from './chapter';
import { chapter, seesThatItIsDone } from './chapter';

const review = '/api/mirvo/tag/v1/review';

/** Stars for a tag that the user carries, and a question between the people to rate. */
export const opinions = chapter({
  name: 'what a man thinks of things',
  who: (market) => findAccount({ market, gender: 'M', userState: 'active' }),
  start: (account) => ({
    prepare: (backend) => {
      const { world } = backend;
      const me = personOf({ backend }, account);
      // Takes the highest ranked tag of this category and makes it his only one, so that the page
      // offers a known name. writes reads the name back from the same property.
      const tag = rankedTags(world, me).find(({ category }) => category === 'avoid');
      me.property.avoid = tag ? [tag.name] : [];
      // The deletion counts as 1 minus his opinions, which works only if there is a single one;
      // leftovers would make it negative.
      for (const { id, userId } of world.tagOpinions.all())
        if (userId === me.id) world.tagOpinions.remove(id);
      world.answersByUser.set(me.id, []);
      // Clears everybody's ratings, not just his.
      for (const { id } of world.ratings.all()) world.ratings.remove(id);
      const her = personOf(
        { backend },
        findAccount({ market: account.market, gender: 'F', userState: 'active' }),
      );
      world.ratingRounds.add({ userId: me.id, startsAt: world.now(), userIds: [her.id] });
    },
  }),
  writes: async (app, account) => {
    const { page, backend } = app;
    const { world } = backend;
    const text = textsOf(account.market);
    const me = personOf(app, account);
    const [name = ''] = me.property.avoid ?? [];
    const press = (label: string) =>
      page
        .getByRole('button', { name: label, exact: true })
        .filter({ visible: true })
        .last()
        .click();
    const mine = () => world.tagOpinions.filter(({ userId }) => userId === me.id).length;
    const ownReview = page.getByRole('button', { name: text('내 평가') });
    // Fills the placeholder by hand: 등록 gives 리뷰 등록에 실패했어요.
    const failed = (deed: string) =>
      text('리뷰 {{actionMessage}}에 실패했어요').replace('{{actionMessage}}', deed);
    /** Only Korea has tags to explore. */
    const reviews = {
      'tag.postTagReview': {
        call: `POST ${review}`,
        press: async () => {
          await page.getByRole('tab', { name: text('탐색') }).click();
          await press(text('특정 성향이나 관심사를\n가진 친구를 찾아보세요'));
          // The key carries a hint after #, which the label does not show: 싫어해요#관심사 is cut to
          // 싫어해요.
          await page
            .getByRole('radio', { name: text('싫어해요#관심사').replace(/#.*/, '') })
            .click();
          await page.getByRole('button', { name }).click();
          const stars = page.getByRole('slider', { name: text('별점') });
          await stars.press('ArrowRight');
          await stars.press('Enter');
          await press(text('등록하기'));
        },
        failure: failed(text('등록')),
        // The form stays open with its stars after the failure, so registering again is enough.
        pressAgain: () => press(text('등록하기')),
        ends: () => ownReview.waitFor(),
        count: mine,
      },
      'tag.deleteTagReview': {
        call: `DELETE ${review}`,
        press: async () => {
          await ownReview.click();
          await press(text('삭제하기'));
        },
        failure: text('리뷰 삭제에 실패했어요'),
        pressAgain: seesThatItIsDone,
        ends: () => ownReview.waitFor({ state: 'detached' }),
        // Reads 0 while the review is there and 1 once it is gone.
        count: () => 1 - mine(),
      },
    } satisfies Record<string, Write>;

    // Spreading false adds no keys, so the review entries vanish for any market but KR.
    return {
      ...(account.market === 'KR' && reviews),
      'prompt.postAnswerRating': {
        call: 'POST /api/mirvo/answer/v1/rating',
        press: async () => {
          await page.goto(`${app.url}/main/rating`);
          await press(text('지금 친구 둘러보기'));
          await press(text('호감이에요'));
          // Any answer will do, since the count looks at how many answers he has and not at which.
          await page.getByRole('radio').filter({ visible: true }).first().click();
        },
        ends: () => mainTabs(app).waitFor(),
        count: () => answersOf(world, me).length,
      },
    };
  },
});
