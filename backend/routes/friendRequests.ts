import { Hono, type Context } from 'hono';
import * as v from 'valibot';
import type { CommunityLikeRecord } from '../../src/core/api/records/community';
import { notFound } from '../refusal';
import { origin, readId, readQuery, type SignedIn } from '../http/requests';
import type { Services } from '../services';
import { boardCategories, boardNameAt, selectedTag } from '../world/board';
import { openRequest, postOf } from '../world/boardDeeds';
import type { Person } from '../world/people';
import { imagesOf } from '../world/profiles';
import { areApart, isFromBoard, requestLife } from '../world/relations';
import type { Like } from '../world/rows';
import { serverTime } from '../world/time';
import type { World } from '../world/world';
import { cursor, isStillThere, pageOfNewest } from './boardView';

/** What members of the community have asked a person, the newest first. */
export const receivedRequests = (world: World, person: Person) =>
  world.likes
    .filter(
      (like) =>
        like.targetUserId === person.id &&
        isFromBoard(like) &&
        !like.hiddenFrom.includes(person.id) &&
        like.at + requestLife > world.now() &&
        isStillThere(world, person, like.userId),
    )
    .reverse();

/** Friend requests between members of the community, who don't see each other's face at first. */
export function friendRequestRoutes({ world }: Services) {
  const routes = new Hono<SignedIn>();

  /** Whoever was asked for a post or a comment is known by the name above it. */
  const writtenAt = ({ source, at }: Like) => {
    if (source === undefined || source.type === 'vote') return at;
    return (source.type === 'post' ? world.posts : world.comments).get(source.id)?.at ?? at;
  };

  const likeRecord = (c: Context<SignedIn>, like: Like): CommunityLikeRecord[] => {
    const person = c.get('person');
    const isSent = like.userId === person.id;
    const other = world.people.get(isSent ? like.targetUserId : like.userId);
    if (other === undefined) return [];
    const post = postOf(world, like.source);
    return [
      {
        likeId: like.id,
        userId: other.id,
        profileId: other.profileId,
        nickname: boardNameAt(other, isSent ? writtenAt(like) : like.at),
        personalityTag: selectedTag(other, boardCategories[0]),
        gender: other.gender,
        isRead: like.isRead,
        isViewed: like.isViewed ?? false,
        profileImage: like.isViewed ? (imagesOf(other, origin(c))[0]?.path ?? null) : null,
        sourceType: like.source?.type ?? 'post',
        category: like.category,
        message: like.message ?? null,
        createdAt: serverTime(like.at),
        postId: post?.id ?? null,
        categoryId: post?.categoryId ?? null,
        expiresAt: serverTime(like.at + requestLife),
      },
    ];
  };

  const likePage = (c: Context<SignedIn>, likes: readonly Like[]) => {
    const query = readQuery(c, v.object(cursor));
    const { items, hasNext } = pageOfNewest(likes, query);
    return {
      items: items.flatMap((like) => likeRecord(c, like)),
      hasNext,
      totalCount: likes.length,
    };
  };

  routes.get('/like/received', (c) => {
    const likes = receivedRequests(world, c.get('person'));
    const data = likePage(c, likes);
    for (const like of likes) like.isRead = true;
    return c.json({ data });
  });

  routes.get('/like/sent', (c) => {
    const { status } = readQuery(
      c,
      v.object({ status: v.optional(v.picklist(['pending', 'confirmed'])) }),
    );
    const person = c.get('person');
    const sent = world.likes
      .filter(
        (like) =>
          like.userId === person.id &&
          isFromBoard(like) &&
          isStillThere(world, person, like.targetUserId) &&
          (status === undefined || (status === 'confirmed') === (like.isViewed ?? false)),
      )
      .reverse();
    return c.json({ data: likePage(c, sent) });
  });

  routes.get('/like/:likeId', (c) => {
    const person = c.get('person');
    const like = world.likes.get(readId(c, 'likeId'));
    const sender = like?.targetUserId === person.id ? world.people.get(like.userId) : undefined;
    if (like === undefined || sender === undefined || areApart(world, person, sender))
      throw notFound();
    openRequest(world, like);
    return c.json({ data: { profileId: sender.profileId } });
  });

  return routes;
}
