import { Hono, type Context } from 'hono';
import * as v from 'valibot';
import type {
  CommunityActivityRecord,
  CommunityBadgeRecord,
} from '../../src/core/api/records/community';
import { origin, readQuery, type SignedIn } from '../http/requests';
import type { Services } from '../services';
import { boardCategories, boardNameAt, selectedTag } from '../world/board';
import { imagesOf } from '../world/profiles';
import { connectionOf } from '../world/relations';
import type { Person } from '../world/people';
import type { Activity } from '../world/rows';
import { day, serverTime } from '../world/time';
import { cursor, isStillThere, pageOfNewest } from './boardView';
import { receivedRequests } from './friendRequests';

const activityTexts: Record<Activity['type'], (name: string) => string> = {
  send_community_like: (name) => `${name}님이 친구 신청을 보냈어요.`,
  send_community_special_like: (name) => `${name}님이 스파크를 보냈어요.`,
  read_community_like: (name) => `${name}님이 내 친구 신청을 확인했어요.`,
  post_upvote: (name) => `${name}님이 내 글을 추천했어요.`,
  post_comment: (name) => `${name}님이 댓글을 남겼어요.`,
};

/** The app says so below the list. */
const newsLife = 7 * day;

/** What members of the community are told of each other's doings. */
export function activityRoutes({ world }: Services) {
  const routes = new Hono<SignedIn>();
  const newsOf = (person: Person) =>
    world.activities.filter(
      ({ userId, actorId, at }) =>
        userId === person.id && at > world.now() - newsLife && isStillThere(world, person, actorId),
    );

  routes.get('/badge', (c) => {
    const person = c.get('person');
    const notificationCount = newsOf(person).filter(({ isRead }) => !isRead).length;
    const likeCount = receivedRequests(world, person).filter(({ isRead }) => !isRead).length;
    return c.json({ data: { notificationCount, likeCount } satisfies CommunityBadgeRecord });
  });

  const activity = (c: Context<SignedIn>, each: Activity): CommunityActivityRecord[] => {
    const actor = world.people.get(each.actorId);
    if (actor === undefined) return [];
    const actorName = boardNameAt(actor, each.at);
    const post = each.postId === undefined ? undefined : world.posts.get(each.postId);
    const like = each.likeId === undefined ? undefined : world.likes.get(each.likeId);
    // Only requests that were answered are gone.
    const isViewed = each.likeId !== undefined && (like === undefined || like.isViewed === true);
    const isKnown = each.type === 'read_community_like' || isViewed;
    const connection = connectionOf(world, c.get('person'), actor);
    // Who has become a friend elsewhere is still nobody here.
    const isConnected = each.likeId !== undefined && connection?.likeIds.includes(each.likeId);
    return [
      {
        id: each.id,
        type: isConnected ? 'connected' : each.type,
        content: isConnected
          ? `${actorName}님과 친구가 되었어요.`
          : activityTexts[each.type](actorName),
        createdAt: serverTime(each.at),
        updatedAt: serverTime(each.at),
        isRead: each.isRead,
        personalityTag: selectedTag(actor, boardCategories[0]),
        metadata: {
          postId: each.postId,
          contentId: each.likeId ?? each.postId,
          categoryId: post?.categoryId,
          postType: post?.type,
          postTitle: post?.title,
          actorNickname: actorName,
          actorGender: actor.gender,
          actorProfileImage: isKnown || isConnected ? imagesOf(actor, origin(c))[0]?.path : null,
          actorProfileId: isKnown || isConnected ? actor.profileId : undefined,
          isViewed,
        },
      },
    ];
  };

  routes.get('/activity', (c) => {
    const mine = newsOf(c.get('person')).reverse();
    const { items, hasNext } = pageOfNewest(mine, readQuery(c, v.object(cursor)));
    const data = { items: items.flatMap((each) => activity(c, each)), hasNext };
    for (const each of items) each.isRead = true;
    return c.json({ data });
  });

  return routes;
}
