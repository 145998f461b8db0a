/*
 * Lets a woman in Korea buy more people, first from a theme and then from the map of her
 * neighbourhood, and open one of the cards found there. Her browser is placed where her profile
 * says she lives. The number of cards before the theme purchase is kept in a variable that the
 * later steps compare with. The map step starts by leaving the theme, and the card is opened from
 * the map, so the writes follow one another.
 */
import { buttonsOf } from '../support/buttons';
import { settled, until } from '../support/expect';
import { readMapGuide } from '../support/mapGuide';
import { meetAnew } from '../support/people';
import { textsOf } from '../support/texts';
import { findAccount, personOf } from '../support/user';
import { chapter } from './chapter';

const themes = '/api/mirvo/recommendation/v1/irregular/theme';

/** Japan has neither the themes nor the map. */
export const morePeople = chapter({
  name: 'how a woman finds more people',
  markets: ['KR'],
  who: (market) => findAccount({ market, gender: 'F', userState: 'active' }),
  // Without cards of the day she sees the themes at once.
  start: (account) => ({ prepare: (backend) => void meetAnew(backend, account, 0) }),
  writes: async (app, account) => {
    const { page, context, backend } = app;
    const { world } = backend;
    const text = textsOf(account.market);
    const me = personOf(app, account);
    const { press, button } = buttonsOf(page);
    // The map works with the browser's position, so it is set to her own, and permission is given
    // before the page asks for it.
    if (!me.location) throw new Error('She lives nowhere');
    await context.grantPermissions(['geolocation']);
    await context.setGeolocation(me.location);

    const isMine = ({ userId }: { userId: number }) => userId === me.id;
    // Matches buttons whose name ends in a space and 가입, which tells the theme's cards from the
    // other buttons.
    const cards = page.getByRole('button', { name: / 가입$/ });
    const buyOfTheme = async () => {
      await press('친구 더 보기');
      await press(/^친구 찾기/);
    };
    const buyNearby = async () => {
      await press('이 동네에서 더 찾기');
      await press(/^새로운 친구 찾기/);
    };
    // Reads her row at each call, so after a purchase it points to whoever then stands first.
    // Before the row exists the name would be empty, which is why the map step waits for the row
    // first.
    const firstNearby = () => {
      const [userId = 0] = world.cellCards.find(isMine)?.userIds ?? [];
      return button(world.people.get(userId)?.nickname ?? '');
    };

    const openTheme = async () => {
      await press(/^최근 가입한 친구/);
      await cards.first().waitFor();
    };
    // Set on the way to the theme and read by pressAgain and ends, so reach must have run before
    // them.
    let before = 0;

    return {
      'recommendation.postRecommendationIrregularMore': {
        call: `POST ${themes}`,
        lookUp: `GET ${themes}/recently_join`,
        reach: async () => {
          await openTheme();
          before = await settled(() => cards.count());
        },
        press: buyOfTheme,
        // Meanwhile she has left, and the people that she has paid for stand among the others.
        pressAgain: async () => {
          // The sheet in which she has paid is still leaving.
          await page.getByRole('dialog').waitFor({ state: 'hidden' });
          await press(text('뒤로 가기'));
          // The list has to be longer than before, which shows that the people paid for are in it,
          // and only then is the purchase tried again.
          await openTheme();
          await until('the list comes anew', async () => (await cards.count()) > before);
          await buyOfTheme();
        },
        // Exactly two more: with 5 cards before, 7 are wanted, and a second purchase that brought
        // two more would make 9.
        ends: () => until('two more people', async () => (await cards.count()) === before + 2),
        // Each purchase adds two people, so the sum is halved: 2 gives 1 purchase, 4 gives 2.
        count: () => world.themeMore.filter(isMine).reduce((sum, { count }) => sum + count, 0) / 2,
        price: 2,
      },
      'nearby.getNearbyMatchCardMore': {
        call: 'GET /api/mirvo/match/v1/card/nearby-more',
        lookUp: 'GET /api/mirvo/match/v1/card/nearby',
        // The theme is still open from the step before and has to be left to reach the tabs.
        reach: async () => {
          await press(text('뒤로 가기'));
          await page.getByRole('tab', { name: '동네' }).click();
          await until('people around her come', () => Boolean(world.cellCards.find(isMine)));
          await firstNearby().waitFor();
          await readMapGuide(page);
        },
        press: buyNearby,
        pressAgain: buyNearby,
        ends: () => firstNearby().waitFor(),
        // Counts the entries in her transactions, so being charged twice shows as 2 even if the
        // same people came.
        count: () =>
          world.transactions.filter(
            (each) => isMine(each) && each.entry === 'more_nearby_recommendation',
          ).length,
        price: 2,
      },
      'relation.putProfileView': {
        call: 'PUT /api/mirvo/relation/v1/profile-view',
        // Opening the card is enough; the app reports the view by itself.
        press: () => firstNearby().click(),
        ends: () => until('the card opens', () => page.url().includes('profile-card')),
        count: () => world.profileViews.filter(isMine).length,
      },
    };
  },
});
