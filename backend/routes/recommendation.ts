import { Hono, type Context } from 'hono';
import * as v from 'valibot';
import type {
  IrregularCardItem,
  IrregularTheme,
  IrregularThemeStatus,
} from '../../src/core/api/records/recommendation';
import type { Market } from '../../src/core/api/records/common';
import { notFound } from '../refusal';
import { origin, readBody, type SignedIn } from '../http/requests';
import type { Services } from '../services';
import type { Person } from '../world/people';
import { profileResources } from '../world/seed/resource';
import { distanceBetween } from '../world/distance';
import { imagesOf } from '../world/profiles';
import { isUnlocked } from '../world/relations';
import { peopleOfTheme, themes, type Theme } from '../world/themes';
import { ageOn, serverTime } from '../world/time';
import { charge } from '../world/wallet';

const firstCards = 6;
const cardsForPoints = 2;

const texts: Record<Market, Omit<IrregularTheme['menuInfo'], 'navigatorTitle'>> = {
  KR: {
    buttonText: '친구 더 보기',
    sheetTitle: '친구를 더 볼까요?',
    sheetSubTitle: `${cardsForPoints}명의 친구를 더 추천해 드려요!`,
  },
  JP: {
    buttonText: 'もっと見る',
    sheetTitle: 'もっと見ますか？',
    sheetSubTitle: `あと${cardsForPoints}人をおすすめします！`,
  },
};

export function recommendationRoutes({ world }: Services) {
  const routes = new Hono<SignedIn>();

  const card = (c: Context<SignedIn>, other: Person): IrregularCardItem => {
    const person = c.get('person');
    const details = profileResources[other.market].personalityTestDetail ?? {};
    return {
      id: other.profileId,
      userId: other.id,
      nickname: other.nickname,
      age: ageOn(other.birthday, world.now()),
      gender: other.gender,
      distance:
        person.location && other.location && distanceBetween(person.location, other.location),
      attractiveScore: other.attractiveScore,
      images: imagesOf(other, origin(c)),
      createdAt: serverTime(other.createdAt),
      lastActivityAt: serverTime(other.lastActivityAt),
      personalityTestResults: (other.property.personalityTestTags ?? []).flatMap(
        ({ personalityTestDetailId }) => {
          const title = details[personalityTestDetailId]?.title;
          return title === undefined ? [] : { title };
        },
      ),
      isProfileUnlock: isUnlocked(world, person, other),
      feature: 'irregular_recommendation',
      featureId: other.id,
    };
  };

  const readTheme = (c: Context): Theme => {
    const theme = themes.find(({ category }) => category === c.req.param('theme'));
    if (theme === undefined) throw notFound();
    return theme;
  };

  const moreOf = (person: Person, { category }: Theme) =>
    world.themeMore.find(({ userId, theme }) => userId === person.id && theme === category);

  routes.get('/status', (c) =>
    c.json({
      data: themes.map(({ category, title, isNew, icon }, index) => ({
        category,
        title: title[c.get('person').market],
        iconPath: new URL(`/photo/icon/${icon}.svg`, origin(c)).href,
        isNew,
        orderId: index + 1,
      })) satisfies IrregularThemeStatus[],
    }),
  );

  routes.get('/:theme', (c) => {
    const theme = readTheme(c);
    const person = c.get('person');
    const extra = moreOf(person, theme)?.count ?? 0;
    return c.json({
      data: {
        cards: peopleOfTheme(world, person, theme)
          .slice(0, firstCards + extra)
          .map((other) => card(c, other)),
        menuInfo: { navigatorTitle: theme.title[person.market], ...texts[person.market] },
      } satisfies IrregularTheme,
    });
  });

  routes.post('/:theme/more', async (c) => {
    await readBody(c, v.object({ item: v.literal('more_irregular_recommendation') }));
    const theme = readTheme(c);
    const person = c.get('person');
    const more =
      moreOf(person, theme) ??
      world.themeMore.add({ userId: person.id, theme: theme.category, count: 0 });
    const start = firstCards + more.count;
    const people = peopleOfTheme(world, person, theme).slice(start, start + cardsForPoints);
    if (people.length > 0) charge(world, person, 'more_irregular_recommendation');
    more.count += people.length;
    return c.json({ data: { cards: people.map((other) => card(c, other)) } });
  });

  return routes;
}
