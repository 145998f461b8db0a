import { Hono, type Context } from 'hono';
import * as v from 'valibot';
import type {
  NearbyBadge,
  NearbyCard,
  NearbyCardPage,
  NearbyCells,
} from '../../src/core/api/records/match';
import { invalidRequest, notFound } from '../refusal';
import { pageAfter } from '../http/paging';
import { origin, queryNumber, readQuery, type SignedIn } from '../http/requests';
import type { Services } from '../services';
import { centreOf, hexAt, hexIdOf, hexesAround, parseHexId } from '../world/hexes';
import { currentCellCards, furtherPeople, openCell, peopleByCell } from '../world/nearby';
import { canMeet } from '../world/matching';
import type { Person } from '../world/people';
import { nearestPlace } from '../world/places';
import { imagesOf, userData } from '../world/profiles';
import { isUnlocked } from '../world/relations';
import { serverTime } from '../world/time';
import { charge } from '../world/wallet';

const cellSteps = 3;
const pageSize = 6;
const faces = 3;

const cellQuery = v.object({ hexId: v.string(), lastId: v.optional(queryNumber) });

export function nearbyRoutes({ world }: Services) {
  const routes = new Hono<SignedIn>();

  const card = (c: Context<SignedIn>, other: Person): NearbyCard => {
    const person = c.get('person');
    return {
      id: other.id,
      profileId: other.profileId,
      userId: other.id,
      featureId: other.id,
      isProfileUnlock: person.gender === 'F' || isUnlocked(world, person, other),
      profile: userData(world, person, other, origin(c)),
    };
  };

  const readCell = (c: Context<SignedIn>) => {
    const query = readQuery(c, cellQuery);
    if (parseHexId(query.hexId) === undefined) throw invalidRequest('hexId');
    return query;
  };

  routes.get('/nearby', (c) => {
    const { lat, lon } = readQuery(c, v.object({ lat: queryNumber, lon: queryNumber }));
    const person = c.get('person');
    const cells = peopleByCell(world, person);
    return c.json({
      data: {
        nearbyCells: hexesAround(hexAt({ latitude: lat, longitude: lon }), cellSteps).map((hex) => {
          const hexId = hexIdOf(hex);
          const centre = centreOf(hex);
          const people = cells.get(hexId) ?? [];
          return {
            hexId,
            lat: centre.latitude,
            lon: centre.longitude,
            totalCount: people.length,
            nearbyDistrict: nearestPlace(person.market, centre)[1],
            profileImages: people
              .slice(0, faces)
              .flatMap((other) => imagesOf(other, origin(c))[0]?.path ?? []),
            isRead: currentCellCards(world, person, hexId) !== undefined,
          };
        }),
        nearbyMessageUserCount: [...cells.values()]
          .flat()
          .filter(({ property }) => property.nearbyMessage).length,
      } satisfies NearbyCells,
    });
  });

  routes.get('/nearby/badge', (c) => {
    const isRecommendationExpired = currentCellCards(world, c.get('person')) === undefined;
    return c.json({ data: { isRecommendationExpired } satisfies NearbyBadge });
  });

  routes.get('/card/nearby', (c) => {
    const { hexId, lastId } = readCell(c);
    const person = c.get('person');
    const cell = openCell(world, person, hexId);
    const isThere = (id: number) => {
      const other = world.people.get(id);
      return other !== undefined && canMeet(world, person)(other);
    };
    const { items, hasNext } = pageAfter(
      // The next page begins behind the last one's end, even if that person has gone since.
      cell.userIds.filter((id) => id === lastId || isThere(id)),
      { lastId, limit: pageSize },
      (id) => id,
    );
    return c.json({
      data: {
        cards: items.flatMap((id) => {
          const other = world.people.get(id);
          return other ? card(c, other) : [];
        }),
        hasNext,
        lastId: items.at(-1),
        createdAt: serverTime(cell.at),
      } satisfies NearbyCardPage,
    });
  });

  routes.get('/card/nearby-more', (c) => {
    const { hexId } = readCell(c);
    const person = c.get('person');
    const people = furtherPeople(world, person, hexId);
    if (people.length === 0) throw notFound();
    charge(world, person, 'more_nearby_recommendation');
    openCell(world, person, hexId).userIds.unshift(...people.map(({ id }) => id));
    return c.json({ data: { cards: people.map((other) => card(c, other)) } });
  });

  return routes;
}
