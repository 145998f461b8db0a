import { Hono, type Context } from 'hono';
import * as v from 'valibot';
import type {
  CommunityActivityRecord,
  CommunityBadgeRecord,
  CommunityLikeRecord,
  CommunityMetadataRecord,
  CommunityProfileRecord,
} from '../../src/core/api/records/community';
import { Refusal, alreadyDone, notFound } from '../refusal';
import { pageAfter } from '../http/paging';
import { origin, queryNumber, readBody, readId, readQuery, type SignedIn } from '../http/requests';
import type { Services } from '../services';
import {
  boardCategories,
  boardTags,
  checkBan,
  hasAccess,
  isFreeBoardName,
  joinBoard,
  notify,
  selectedTag,
  type Activity,
} from '../world/board';
import type { Person } from '../world/people';
import { imagesOf } from '../world/profiles';
import { areApart, block, connectionOf, requestLife, type Like } from '../world/relations';
import { regions } from '../world/seed/regions';
import { serverTime } from '../world/time';
import { shownPerson } from '../world/world';

const cursor = { lastId: v.optional(queryNumber), limit: v.optional(queryNumber, '20') };

const activityTexts: Record<Activity['type'], (name: string) => string> = {
  send_community_like: (name) => `${name}님이 친구 신청을 보냈어요.`,
  send_community_special_like: (name) => `${name}님이 스파크를 보냈어요.`,
  read_community_like: (name) => `${name}님이 내 친구 신청을 확인했어요.`,
  post_upvote: (name) => `${name}님이 내 글을 추천했어요.`,
  post_comment: (name) => `${name}님이 댓글을 남겼어요.`,
};

/** Members of the community, their friend requests and what they are told. */
export function communityRoutes({ world }: Services) {
  const routes = new Hono<SignedIn>();

  routes.use(async (c, next) => {
    checkBan(c.get('person'), world.now());
    await next();
  });

  routes.get('/metadata', (c) => {
    const person = c.get('person');
    return c.json({
      data: {
        regions: [...regions],
        categories: boardCategories.map((category) => ({
          ...category,
          allowedTagTypes: [...category.allowedTagTypes],
        })),
        user: {
          categoryAccess: Object.fromEntries(
            boardCategories.map((category) => [category.name, hasAccess(person, category)]),
          ),
        },
      } satisfies CommunityMetadataRecord,
    });
  });

  routes.get('/user', (c) => {
    const person = c.get('person');
    if (!person.hasCommunityProfile) throw notFound();
    const open = boardCategories.filter((category) => hasAccess(person, category));
    return c.json({
      data: {
        nickname: person.boardName,
        personalityTags: Object.fromEntries(
          open.map((category) => [
            category.name,
            {
              selectedTag: selectedTag(person, category),
              availableTags: boardTags(person, category),
            },
          ]),
        ),
      } satisfies CommunityProfileRecord,
    });
  });

  routes.post('/user', (c) => {
    const person = c.get('person');
    if (person.hasCommunityProfile) throw alreadyDone();
    joinBoard(world, person);
    return c.json({ data: {} });
  });

  routes.patch('/user/nickname', async (c) => {
    const { nickname } = await readBody(
      c,
      v.object({ nickname: v.pipe(v.string(), v.trim(), v.nonEmpty()) }),
    );
    const person = c.get('person');
    if (nickname !== person.boardName && !isFreeBoardName(world, nickname))
      throw new Refusal(400, 'duplicate_error');
    person.boardName = nickname;
    return c.json({ data: {} });
  });

  routes.patch('/user/personality-tag', async (c) => {
    const body = await readBody(c, v.object({ category: v.string(), selectedTag: v.string() }));
    const person = c.get('person');
    const category = boardCategories.find(({ name }) => name === body.category);
    if (
      category === undefined ||
      !boardTags(person, category).some(({ tag }) => tag === body.selectedTag)
    ) {
      throw notFound();
    }
    person.boardTags[category.name] = body.selectedTag;
    return c.json({ data: {} });
  });

  const receivedLikes = (person: Person) =>
    world.likes
      .filter(
        (like) =>
          like.targetUserId === person.id &&
          like.path === 'community' &&
          like.at + requestLife > world.now(),
      )
      .reverse();

  routes.get('/badge', (c) => {
    const person = c.get('person');
    const notificationCount = world.activities.filter(
      ({ userId, isRead }) => userId === person.id && !isRead,
    ).length;
    const likeCount = receivedLikes(person).filter(({ isRead }) => !isRead).length;
    return c.json({ data: { notificationCount, likeCount } satisfies CommunityBadgeRecord });
  });

  const likeRecord = (c: Context<SignedIn>, like: Like): CommunityLikeRecord[] => {
    const person = c.get('person');
    const other = world.people.get(like.userId === person.id ? like.targetUserId : like.userId);
    if (other === undefined || areApart(world, person, other)) return [];
    const source = like.source ?? { type: 'post' as const, id: 0 };
    const vote = source.type === 'vote' ? world.votes.get(source.id) : undefined;
    const commentId =
      source.type === 'comment'
        ? source.id
        : vote?.targetType === 'comment'
          ? vote.targetId
          : undefined;
    const postId =
      commentId === undefined
        ? (vote?.targetId ?? source.id)
        : world.comments.get(commentId)?.postId;
    const post = postId === undefined ? undefined : world.posts.get(postId);
    return [
      {
        likeId: like.id,
        userId: other.id,
        profileId: other.profileId,
        nickname: other.boardName,
        personalityTag: selectedTag(other, boardCategories[0]),
        gender: other.gender,
        isRead: like.isRead,
        isViewed: like.isViewed ?? false,
        profileImage: like.isViewed ? (imagesOf(other, origin(c))[0]?.path ?? null) : null,
        sourceType: source.type,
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
    const { lastId, limit } = readQuery(c, v.object(cursor));
    const { items, hasNext } = pageAfter(
      likes,
      lastId === undefined ? undefined : ({ id }) => id === lastId,
      limit,
    );
    return {
      items: items.flatMap((like) => likeRecord(c, like)),
      hasNext,
      totalCount: likes.length,
    };
  };

  routes.get('/like/received', (c) => {
    const likes = receivedLikes(c.get('person'));
    const data = likePage(c, likes);
    for (const like of likes) like.isRead = true;
    return c.json({ data });
  });

  routes.get('/like/sent', (c) => {
    const { status } = readQuery(
      c,
      v.object({ status: v.optional(v.picklist(['pending', 'confirmed'])) }),
    );
    const { id } = c.get('person');
    const sent = world.likes
      .filter(
        (like) =>
          like.userId === id &&
          like.path === 'community' &&
          (status === undefined || (status === 'confirmed') === (like.isViewed ?? false)),
      )
      .reverse();
    return c.json({ data: likePage(c, sent) });
  });

  routes.get('/like/:likeId', (c) => {
    const person = c.get('person');
    const like = world.likes.get(readId(c, 'likeId'));
    const sender = like?.targetUserId === person.id ? world.people.get(like.userId) : undefined;
    if (like === undefined || sender === undefined) throw notFound();
    if (!like.isViewed) {
      like.isViewed = true;
      notify(world, {
        userId: sender.id,
        actorId: person.id,
        type: 'read_community_like',
        likeId: like.id,
      });
    }
    return c.json({ data: { profileId: sender.profileId } });
  });

  const activity = (c: Context<SignedIn>, each: Activity): CommunityActivityRecord[] => {
    const actor = world.people.get(each.actorId);
    if (actor === undefined || areApart(world, c.get('person'), actor)) return [];
    const post = each.postId === undefined ? undefined : world.posts.get(each.postId);
    const like = each.likeId === undefined ? undefined : world.likes.get(each.likeId);
    const isKnown = each.type === 'read_community_like' || like?.isViewed === true;
    const isConnected =
      each.likeId !== undefined && connectionOf(world, c.get('person'), actor) !== undefined;
    return [
      {
        id: each.id,
        type: isConnected ? 'connected' : each.type,
        content: isConnected
          ? `${actor.boardName}님과 친구가 되었어요.`
          : activityTexts[each.type](actor.boardName),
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
          actorNickname: actor.boardName,
          actorGender: actor.gender,
          actorProfileImage: isKnown || isConnected ? imagesOf(actor, origin(c))[0]?.path : null,
          actorProfileId: isKnown || isConnected ? actor.profileId : undefined,
          isViewed: like?.isViewed ?? false,
        },
      },
    ];
  };

  routes.get('/activity', (c) => {
    const { lastId, limit } = readQuery(c, v.object(cursor));
    const mine = world.activities.filter(({ userId }) => userId === c.get('person').id).reverse();
    const { items, hasNext } = pageAfter(
      mine,
      lastId === undefined ? undefined : ({ id }) => id === lastId,
      limit,
    );
    const data = { items: items.flatMap((each) => activity(c, each)), hasNext };
    for (const each of items) each.isRead = true;
    return c.json({ data });
  });

  routes.post('/report', async (c) => {
    const { targetType, targetId } = await readBody(
      c,
      v.object({
        targetType: v.picklist(['post', 'comment']),
        targetId: v.number(),
        reason: v.string(),
        customReason: v.nullish(v.string()),
      }),
    );
    const { id } = c.get('person');
    const target = (targetType === 'post' ? world.posts : world.comments).get(targetId);
    if (target === undefined) throw notFound();
    if (target.userId === id)
      throw new Refusal(400, 'bad_request_error', 'Cannot report own content');
    const report = `${id}/${targetType}/${targetId}`;
    if (world.boardReports.has(report))
      throw new Refusal(400, 'bad_request_error', 'Already reported this content');
    world.boardReports.add(report);
    return c.json({ data: {} });
  });

  const author = v.object({ targetProfileId: v.number() });

  routes.post('/block', async (c) => {
    const { targetProfileId } = await readBody(c, author);
    block(world, c.get('person'), shownPerson(world, targetProfileId));
    return c.json({ data: {} });
  });

  routes.post('/block/unblock', async (c) => {
    const { targetProfileId } = await readBody(c, author);
    const target = shownPerson(world, targetProfileId);
    const own = world.blocks.find(
      ({ userId, targetUserId }) => userId === c.get('person').id && targetUserId === target.id,
    );
    if (own === undefined) throw notFound();
    world.blocks.remove(own.id);
    return c.json({ data: {} });
  });

  return routes;
}
