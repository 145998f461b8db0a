import { Hono, type Context } from 'hono';
import * as v from 'valibot';
import type {
  PassRequest,
  RatingCards,
  RecommendationDeck,
} from '../../src/core/api/records/match';
import { invalidRequest, notFound } from '../refusal';
import { origin, readBody, type SignedIn } from '../http/requests';
import type { Services } from '../services';
import { currentDeck, freshCandidates, ratingRound, waitingCards } from '../world/decks';
import { canMeet } from '../world/matching';
import type { Person } from '../world/people';
import { userData } from '../world/profiles';
import { second, serverTime } from '../world/time';

const pass = v.object({
  cardIndex: v.number(),
  deckId: v.number(),
  targetUserId: v.number(),
  targetProfileId: v.number(),
  targetServiceName: v.optional(v.string()),
}) satisfies v.GenericSchema<PassRequest>;

const cardLimits = v.object({
  M: v.object({ limitSecond: v.number(), maxCardCount: v.number(), topCardCount: v.number() }),
});

const womensCards = 10;

function readLimits(text: string | undefined) {
  if (text === undefined) return undefined;
  try {
    return v.parse(cardLimits, JSON.parse(text)).M;
  } catch {
    throw invalidRequest('cardLimits');
  }
}

export function matchRoutes({ world }: Services) {
  const routes = new Hono<SignedIn>();

  /** Cards leave a deck when the person has dealt with them, here or anywhere else. */
  const isOpen = (person: Person) => (other: Person) =>
    canMeet(world, person)(other) &&
    !world.passes.find(
      ({ userId, targetUserId }) => userId === person.id && targetUserId === other.id,
    );

  const peopleOf = (userIds: readonly number[]) =>
    userIds.flatMap((id, index) => {
      const other = world.people.get(id);
      return other ? { other, index } : [];
    });

  routes.get('/cards', (c) => {
    const person = c.get('person');
    const deck = currentDeck(world, person);
    if (deck.readyAt > world.now()) {
      return c.json({
        data: {
          orderItem: [],
          recommendationDeckList: [],
          recommendationDate: null,
        } satisfies RecommendationDeck,
      });
    }
    const isCardOpen = isOpen(person);
    const cards = peopleOf(deck.userIds).filter(({ other }) => isCardOpen(other));
    return c.json({
      data: {
        orderItem: cards.map(({ other, index }) => ({
          index,
          type: 'recommendation_card',
          data: {
            id: deck.id * 100 + index,
            profileId: other.profileId,
            userId: other.id,
            cardIndex: index,
            deckId: deck.id,
            profile: userData(world, person, other, origin(c)),
          },
        })),
        recommendationDeckList: [{ id: deck.id }],
        recommendationDate: serverTime(deck.dropAt),
        irregularStatus: [],
      } satisfies RecommendationDeck,
    });
  });

  routes.post('/card/pass', async (c) => {
    const { targetUserId } = await readBody(c, pass);
    world.passes.add({ userId: c.get('person').id, targetUserId, at: world.now() });
    return c.json({ data: {} });
  });

  const ratingCards = (
    c: Context<SignedIn>,
    people: readonly { other: Person; index: number }[],
    isQaCard = false,
  ) =>
    people.map(({ other, index }) => ({
      id: other.id,
      profileId: other.profileId,
      userId: other.id,
      cardIndex: index,
      isQaCard,
      profile: userData(world, c.get('person'), other, origin(c)),
    }));

  routes.get('/card/rating', (c) => {
    const person = c.get('person');
    const answer = c.req.query('qa[answer]');
    if (answer !== undefined && c.req.query('qa[questionId]') !== undefined) {
      const round = world.ratingRounds.filter(({ userId }) => userId === person.id).at(-1);
      const others = freshCandidates(world, person)
        .filter(({ id }) => !round?.userIds.includes(id))
        .slice(0, Number(c.req.query('qa[limit]') ?? 1));
      const cards = ratingCards(
        c,
        others.map((other, index) => ({ other, index })),
        true,
      );
      return c.json({ data: { cards } satisfies RatingCards });
    }
    if (person.gender === 'F') {
      const people = waitingCards(world, person, womensCards);
      if (people.length === 0) throw notFound();
      const cards = ratingCards(
        c,
        people.map((other, index) => ({ other, index })),
      );
      return c.json({ data: { cards } satisfies RatingCards });
    }
    const limits = readLimits(c.req.query('cardLimits'));
    const round = ratingRound(world, person, limits);
    // Nobody is left, which is something else than a round that is over.
    if (round.userIds.length === 0) throw notFound();
    const isWaiting = ({ other }: { other: Person }) =>
      canMeet(world, person)(other) &&
      !world.ratings.find(
        ({ userId, targetUserId }) => userId === person.id && targetUserId === other.id,
      );
    return c.json({
      data: {
        cards: ratingCards(c, peopleOf(round.userIds).filter(isWaiting)),
        limitExpiredAt: serverTime(round.startsAt + (limits?.limitSecond ?? 3600) * second),
      } satisfies RatingCards,
    });
  });

  return routes;
}
