import { Hono } from 'hono';
import * as v from 'valibot';
import type {
  EarnedPoints,
  LikeAccepted,
  LikeResponse,
  RatingResponse,
  UnlockOutcome,
} from '../../src/core/api/records/relation';
import { Refusal } from '../refusal';
import { readBody, readId, type SignedIn } from '../http/requests';
import type { Services } from '../services';
import { requestFriend } from '../world/boardDeeds';
import { checkRound, ratingsPerPoint } from '../world/decks';
import {
  acceptLike,
  checkLike,
  isFromBoard,
  isUnlocked,
  rate,
  sendLike,
  viewProfile,
} from '../world/relations';
import { charge, credit } from '../world/wallet';
import { shownPerson } from '../world/world';

const category = v.picklist(['like', 'special_like']);

const like = v.object({
  category,
  message: v.nullish(v.pipe(v.string(), v.maxLength(500))),
  path: v.nullish(v.string()),
  tags: v.nullish(v.array(v.string())),
  sourceType: v.nullish(v.picklist(['post', 'comment', 'vote'])),
  sourceId: v.nullish(v.string()),
});

/** A woman's stars count 20 each. */
const score = v.pipe(v.number(), v.minValue(20), v.maxValue(100));

const rating = v.object({
  path: v.nullish(v.string()),
  score: v.nullish(score),
  isQaCard: v.nullish(v.boolean()),
  cardLimits: v.optional(
    v.object({
      M: v.object({ limitSecond: v.number(), maxCardCount: v.number(), topCardCount: v.number() }),
    }),
  ),
});

export function relationRoutes({ world }: Services) {
  const routes = new Hono<SignedIn>();

  routes.post('/like/:targetProfileId/send', async (c) => {
    const body = await readBody(c, like);
    const person = c.get('person');
    const target = shownPerson(world, readId(c, 'targetProfileId'));
    const path = body.path ?? 'etc';
    // People in review read the board, but meet nobody there yet.
    if (isFromBoard({ path }) && person.userState === 'review')
      throw new Refusal(400, 'user_state_invalid_error');
    checkLike(world, person, target, { category: body.category, path });
    charge(world, person, body.category === 'like' ? 'send_like' : 'send_special_like');
    const source =
      body.sourceType && body.sourceId
        ? { type: body.sourceType, id: Number(body.sourceId) }
        : undefined;
    const details = { category: body.category, message: body.message ?? undefined, source };
    const sent = isFromBoard({ path })
      ? requestFriend(world, person, target, details)
      : sendLike(world, person, target, {
          ...details,
          path,
          tags: body.tags ?? [],
        });
    return c.json({
      data: {
        id: sent.id,
        category: body.category,
        message: body.message,
        type: 'channelUrl' in sent ? 'connected' : 'sent',
      } satisfies LikeResponse,
    });
  });

  routes.post('/like/:targetProfileId/accept', async (c) => {
    await readBody(c, v.object({ category: v.nullish(category), path: v.nullish(v.string()) }));
    const connection = acceptLike(
      world,
      c.get('person'),
      shownPerson(world, readId(c, 'targetProfileId')),
    );
    return c.json({
      data: {
        channelUrl: connection.channelUrl,
        connectionId: connection.id,
      } satisfies LikeAccepted,
    });
  });

  routes.post('/rating/:targetProfileId/:ratingType', async (c) => {
    const body = await readBody(c, rating);
    const type = v.parse(v.picklist(['up', 'down']), c.req.param('ratingType'));
    const person = c.get('person');
    const target = shownPerson(world, readId(c, 'targetProfileId'));
    const isQaCard = body.isQaCard ?? false;
    if (person.gender === 'M' && !isQaCard) checkRound(world, person, target, body.cardLimits?.M);
    rate(world, person, target, { type, score: body.score ?? undefined, isQaCard });

    const standardRatingCount = ratingsPerPoint[person.gender];
    const given = world.ratings.filter(({ userId }) => userId === person.id).length;
    const amount = given % standardRatingCount === 0 ? 1 : 0;
    credit(world, person, amount, 'rating_reward');
    const earned: EarnedPoints = {
      amount,
      currentRatingCount: given % standardRatingCount,
      standardRatingCount,
    };
    return c.json({ data: { earnedPoints: [earned] } satisfies RatingResponse });
  });

  routes.put('/profile-view/:targetProfileId', (c) => {
    const target = shownPerson(world, readId(c, 'targetProfileId'));
    viewProfile(world, c.get('person'), target, c.req.query('path') ?? '');
    return c.json({ data: {} });
  });

  routes.delete('/profile-lock/:profileId', async (c) => {
    await readBody(
      c,
      v.object({ feature: v.nullish(v.string()), featureId: v.nullish(v.number()) }),
    );
    const person = c.get('person');
    const target = shownPerson(world, readId(c, 'profileId'));
    if (isUnlocked(world, person, target)) throw new Refusal(400, 'duplicate_error');
    charge(world, person, 'profile_unlock');
    world.unlocks.add({ userId: person.id, targetUserId: target.id, at: world.now() });
    return c.json({ data: { state: 'unlock' } satisfies UnlockOutcome });
  });

  return routes;
}
