import { Hono, type Context } from 'hono';
import * as v from 'valibot';
import type { TagCardPage } from '../../src/core/api/records/match';
import type {
  ExploreTagItem,
  PopularTag,
  TagBadge,
  TagCategory,
  TagRankPage,
  TagSearch,
} from '../../src/core/api/records/tag';
import { invalidRequest, notFound } from '../refusal';
import { pageAfter } from '../http/paging';
import { origin, queryNumber, readBody, readId, readQuery, type SignedIn } from '../http/requests';
import type { Services } from '../services';
import { candidatesFor, canMeet } from '../world/matching';
import type { Person } from '../world/people';
import { imagesOf, userData } from '../world/profiles';
import { isUnlocked } from '../world/relations';
import { hasTag, rankedTags, tagCategories, type RankedTag } from '../world/tags';
import { day } from '../world/time';

const faces = 3;
const popularPerCategory = 8;

const limit = v.optional(queryNumber, '40');
const rankQuery = v.object({
  limit,
  lastRank: v.optional(queryNumber),
  myTag: v.optional(v.string()),
  category: v.optional(v.picklist(tagCategories)),
});
const myTags = v.record(v.picklist(tagCategories), v.nullish(v.array(v.nullable(v.string()))));

function readJson(text: string, name: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    throw invalidRequest(name);
  }
}

export function tagRoutes({ world }: Services) {
  const routes = new Hono<SignedIn>();

  const item = (c: Context, { people, ...tag }: RankedTag): ExploreTagItem => ({
    ...tag,
    profileImages: people
      .slice(0, faces)
      .flatMap((person) => imagesOf(person, origin(c))[0]?.path ?? []),
  });

  const reviewOf = (person: Person, tagId: number) => {
    const opinion = world.tagOpinions.find(
      (each) => each.userId === person.id && each.tagId === tagId,
    );
    return opinion && { rating: opinion.rating, comment: opinion.comment };
  };

  routes.get('/tag/v1/rank', (c) => {
    const query = readQuery(c, rankQuery);
    const person = c.get('person');
    const mine =
      query.myTag === undefined ? undefined : v.parse(myTags, readJson(query.myTag, 'myTag'));
    const tags = rankedTags(world, person).filter(
      ({ category, name }) =>
        (query.category === undefined || query.category === category) &&
        (mine === undefined || (mine[category]?.includes(name) ?? false)),
    );
    const rest = tags.filter(({ rank }) => rank > (query.lastRank ?? 0));
    const items = rest.slice(0, query.limit);
    person.exploreSeenAt = world.now();
    return c.json({
      data: {
        items: items.map((tag) => item(c, tag)),
        hasMore: rest.length > items.length,
        lastRank: items.at(-1)?.rank ?? query.lastRank ?? 0,
      } satisfies TagRankPage,
    });
  });

  routes.get('/tag/v1/search', (c) => {
    const query = readQuery(
      c,
      v.object({ keyword: v.optional(v.string(), ''), needMeta: v.optional(v.string()) }),
    );
    const keyword = query.keyword.trim().toLowerCase();
    const tags = rankedTags(world, c.get('person'));
    const popular = (category: TagCategory): PopularTag[] =>
      tags
        .filter((tag) => tag.category === category)
        .slice(0, popularPerCategory)
        .map(({ tagId, name, emoji }) => ({ tagId, name, emoji }));
    const found = tags.flatMap((tag): ExploreTagItem[] => {
      const start = keyword === '' ? -1 : tag.name.toLowerCase().indexOf(keyword);
      return start < 0
        ? []
        : [{ ...item(c, tag), matches: [{ indices: [[start, start + keyword.length - 1]] }] }];
    });
    return c.json({
      data: {
        tags: found,
        ...(query.needMeta === 'true' && {
          meta: {
            mbti: popular('mbti'),
            datingStyle: popular('datingStyle'),
            interest: popular('interest'),
            avoid: popular('avoid'),
            lifestyle: popular('lifestyle'),
          },
        }),
      } satisfies TagSearch,
    });
  });

  routes.get('/tag/v1/badge', (c) =>
    c.json({
      data: { shouldShow: c.get('person').exploreSeenAt + day < world.now() } satisfies TagBadge,
    }),
  );

  routes.post('/tag/v1/review/:tagId', async (c) => {
    const review = await readBody(
      c,
      v.object({
        rating: v.pipe(v.number(), v.integer(), v.minValue(1), v.maxValue(5)),
        comment: v.optional(v.pipe(v.string(), v.maxLength(50)), ''),
      }),
    );
    const tagId = readId(c, 'tagId');
    if (world.tags.get(tagId) === undefined) throw notFound();
    const userId = c.get('person').id;
    const earlier = world.tagOpinions.find(
      (each) => each.userId === userId && each.tagId === tagId,
    );
    if (earlier) Object.assign(earlier, review);
    else world.tagOpinions.add({ ...review, userId, tagId });
    return c.json({ data: {} });
  });

  routes.delete('/tag/v1/review/:tagId', (c) => {
    const tagId = readId(c, 'tagId');
    const opinion = world.tagOpinions.find(
      (each) => each.userId === c.get('person').id && each.tagId === tagId,
    );
    if (opinion === undefined) throw notFound();
    world.tagOpinions.remove(opinion.id);
    return c.json({ data: {} });
  });

  routes.get('/match/v1/card/tag/:tagId', (c) => {
    const query = readQuery(c, v.object({ limit, cursor: v.optional(v.string()) }));
    const tag = world.tags.get(readId(c, 'tagId'));
    if (tag === undefined) throw notFound();
    const person = c.get('person');
    const people = candidatesFor(world, person).filter((other) => hasTag(other, tag));
    const lastId =
      query.cursor === undefined ? undefined : Number(readJson(query.cursor, 'cursor'));
    const { items, hasNext } = pageAfter(
      people.filter((other) => other.id === lastId || canMeet(world, person)(other)),
      { lastId, limit: query.limit },
      ({ id }) => id,
    );
    return c.json({
      data: {
        cards: items.map((other) => ({
          profileId: other.profileId,
          userId: other.id,
          featureId: tag.id,
          isProfileUnlock: person.gender === 'F' || isUnlocked(world, person, other),
          review: reviewOf(other, tag.id),
          profile: userData(world, person, other, origin(c)),
        })),
        hasNext,
        cursor: items.at(-1)?.id,
        oppositeGenderCount: people.filter(({ gender }) => gender !== person.gender).length,
        myReview: reviewOf(person, tag.id),
      } satisfies TagCardPage,
    });
  });

  return routes;
}
