import { Hono, type Context } from 'hono';
import * as v from 'valibot';
import type { ProfileLock, StationBody, StationEntry } from '../../src/core/api/records/relation';
import { alreadyDone, notFound } from '../refusal';
import { pageAfter, pageOf } from '../http/paging';
import { origin, queryNumber, readId, readQuery, type SignedIn } from '../http/requests';
import type { Services } from '../services';
import type { Person } from '../world/people';
import { userData } from '../world/profiles';
import {
  areApart,
  connectionOf,
  hasLiked,
  isFromBoard,
  isUnlocked,
  requestLife,
} from '../world/relations';
import type { Like, ProfileView, Rating } from '../world/rows';
import type { Table } from '../world/table';
import { serverTime } from '../world/time';
import { personByProfile } from '../world/world';

const pageSize = 10;

type Listed = Like | Rating | ProfileView;
type Side = 'received' | 'sent';

export function stationRoutes({ world }: Services) {
  const routes = new Hono<SignedIn>();

  /** What a person has received or sent, the newest first, without people who are friends or gone by now. */
  function listed<Deed extends Listed>(table: Table<Deed>, person: Person, side: Side) {
    return table
      .filter(
        (deed) =>
          (side === 'received' ? deed.targetUserId : deed.userId) === person.id &&
          !deed.hiddenFrom.includes(person.id),
      )
      .sort((one, other) => other.at - one.at || other.id - one.id)
      .flatMap((deed) => {
        const other = world.people.get(side === 'received' ? deed.userId : deed.targetUserId);
        const isGone = !other || other.userState !== 'active' || areApart(world, person, other);
        return isGone || connectionOf(world, person, other) ? [] : { deed, other };
      });
  }

  /** Women open everybody; men pay for those who came to them by a rating or a visit. */
  const lock = (
    person: Person,
    other: Person,
    feature: string,
    featureId: number,
  ): ProfileLock => ({
    isProfileUnlock: person.gender === 'F' || isUnlocked(world, person, other),
    feature,
    featureId,
  });

  /** Requests from the board stay there, where their sender is not known by face. */
  const likesOf = (person: Person, side: Side) => {
    const likes = listed(world.likes, person, side).filter(
      ({ deed }) => deed.at + requestLife > world.now() && !isFromBoard(deed),
    );
    const isSpark = ({ deed }: { deed: Like }) => deed.category === 'special_like';
    return side === 'received'
      ? [...likes.filter(isSpark), ...likes.filter((like) => !isSpark(like))]
      : likes;
  };

  /** Whom somebody has liked is no longer offered among the ratings and visits. */
  const withoutLiked = <Item extends { other: Person }>(person: Person, items: Item[]) =>
    items.filter(({ other }) => !hasLiked(world, person, other));

  const upsOf = (person: Person, side: Side) =>
    withoutLiked(
      person,
      listed(world.ratings, person, side).filter(({ deed }) => deed.type === 'up'),
    );

  const likeEntry = (
    c: Context<SignedIn>,
    { deed, other }: { deed: Like; other: Person },
  ): StationEntry => ({
    ...userData(world, c.get('person'), other, origin(c)),
    likes: [
      {
        id: deed.id,
        createdAt: serverTime(deed.at).replace('T', ' '),
        message: deed.message,
        isRead: deed.isRead,
      },
    ],
  });

  const upEntry = (
    c: Context<SignedIn>,
    { deed, other }: { deed: Rating; other: Person },
  ): StationEntry => ({
    ...userData(world, c.get('person'), other, origin(c)),
    ratings: [
      {
        id: deed.id,
        profileId: other.profileId,
        isRead: deed.isRead,
        ...lock(c.get('person'), other, 'received_up', deed.id),
      },
    ],
  });

  const readPage = (c: Context<SignedIn>) =>
    readQuery(c, v.object({ page: v.optional(queryNumber, '1') })).page;

  const receivedLikes = (c: Context<SignedIn>, page: number) => {
    const person = c.get('person');
    const { items, hasNext } = pageOf(likesOf(person, 'received'), page, pageSize);
    const data = items.map((item) => likeEntry(c, item));
    person.stationSeenAt = world.now();
    return c.json({
      data,
      meta: { hasNext, likePageNumber: page + 1, specialLikePageNumber: page + 1 },
    } satisfies StationBody);
  };

  const sentLikes = (c: Context<SignedIn>, page: number) => {
    const { items, hasNext } = pageOf(likesOf(c.get('person'), 'sent'), page, pageSize);
    return c.json({
      data: items.map((item) => likeEntry(c, item)),
      meta: { hasNext },
    } satisfies StationBody);
  };

  const ups = (c: Context<SignedIn>, side: Side, page: number) => {
    const { items, hasNext } = pageOf(upsOf(c.get('person'), side), page, pageSize);
    return c.json({
      data: items.map((item) => upEntry(c, item)),
      meta: { hasNext },
    } satisfies StationBody);
  };

  routes.get('/v2/station/receive-like', (c) => receivedLikes(c, 1));
  routes.get('/v2/station/receive-like/more', (c) => {
    const { likePageNumber } = readQuery(
      c,
      v.object({ likePageNumber: v.optional(queryNumber, '1') }),
    );
    return receivedLikes(c, likePageNumber);
  });
  routes.get('/v1/station/send-like', (c) => sentLikes(c, 1));
  routes.get('/v1/station/send-like/more', (c) => sentLikes(c, readPage(c)));
  routes.get('/v1/station/receive-rating', (c) => ups(c, 'received', 1));
  routes.get('/v1/station/receive-rating/more', (c) => ups(c, 'received', readPage(c)));
  routes.get('/v1/station/send-rating', (c) => ups(c, 'sent', 1));
  routes.get('/v1/station/send-rating/more', (c) => ups(c, 'sent', readPage(c)));

  routes.get('/v1/station/profile-view', (c) => {
    const { lastId } = readQuery(c, v.object({ lastId: v.optional(queryNumber) }));
    const person = c.get('person');
    const views = withoutLiked(person, listed(world.profileViews, person, 'received'));
    const { items } = pageAfter(views, { lastId, limit: pageSize }, ({ other }) => other.profileId);
    return c.json({
      data: items.map(({ deed, other }) => ({
        ...userData(world, person, other, origin(c)),
        profileView: [
          {
            profileId: person.profileId,
            targetProfileId: other.profileId,
            ...lock(person, other, 'profile_view', deed.id),
          },
        ],
      })),
      meta: { profileViewCount: views.length },
    } satisfies StationBody);
  });

  routes.delete('/v1/station/profile-view/:targetProfileId', (c) => {
    const person = c.get('person');
    const visitor = personByProfile(world, readId(c, 'targetProfileId'));
    const view = world.profileViews.find(
      (each) =>
        each.userId === visitor?.id &&
        each.targetUserId === person.id &&
        !each.hiddenFrom.includes(person.id),
    );
    if (view === undefined) throw alreadyDone();
    view.hiddenFrom.push(person.id);
    return c.json({ data: {} });
  });

  /** Taking something off one's own list leaves the other side's list as it is. */
  const hide = (table: Table<Like> | Table<Rating>, side: Side) => (c: Context<SignedIn>) => {
    const { id } = c.get('person');
    const deed = table.get(readId(c, 'id'));
    if (deed === undefined || (side === 'received' ? deed.targetUserId : deed.userId) !== id)
      throw notFound();
    if (deed.hiddenFrom.includes(id)) throw alreadyDone();
    deed.hiddenFrom.push(id);
    return c.json({ data: {} });
  };

  routes.delete('/v1/station/receive-like/:id', hide(world.likes, 'received'));
  routes.delete('/v1/station/receive-rating/:id', hide(world.ratings, 'received'));
  routes.delete('/v1/station/send-like/:id', hide(world.likes, 'sent'));
  routes.delete('/v1/station/send-rating/:id', hide(world.ratings, 'sent'));

  return routes;
}
