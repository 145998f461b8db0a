import { Hono, type Context } from 'hono';
import * as v from 'valibot';
import type {
  CommunityAuthor,
  CommunityCommentRecord,
  CommunityMyCommentRecord,
  CommunityPage,
  CommunityPostRecord,
  CommunityPostSummary,
  CommunityVoterRecord,
} from '../../src/core/api/records/community';
import { Refusal, notFound, tooManyAttempts } from '../refusal';
import { pageAfter } from '../http/paging';
import { origin, queryNumber, readBody, readId, readQuery, type SignedIn } from '../http/requests';
import type { Services } from '../services';
import {
  boardCategories,
  canRequest,
  findCategory,
  hasAccess,
  notify,
  selectedTag,
  voteOf,
  votesFor,
  type Comment,
  type Post,
  type Vote,
} from '../world/board';
import type { Person } from '../world/people';
import { areApart } from '../world/relations';
import { hour, second, serverTime } from '../world/time';

const bestVotes = 6;
const bannerPosts = 5;
const recommendedPosts = 5;
const firstReplies = 3;
const postsPerHour = 10;
/** How many seconds newer an upvote makes a post. */
const voteWeight = 900;

const deletedText = '삭제된 댓글입니다.';

const cursor = { lastId: v.optional(queryNumber), limit: v.optional(queryNumber, '20') };

const postFilter = v.object({
  ...cursor,
  type: v.optional(v.picklist(['default', 'best', 'banner', 'best_all']), 'default'),
  categoryId: v.optional(queryNumber),
  lastFeedScore: v.optional(queryNumber),
  postType: v.optional(v.picklist(['normal', 'hangout'])),
  gender: v.optional(v.picklist(['M', 'F'])),
  personalityTag: v.optional(v.string()),
});

const newPost = v.object({
  categoryId: v.number(),
  title: v.pipe(v.string(), v.trim(), v.nonEmpty()),
  content: v.pipe(v.string(), v.trim(), v.nonEmpty()),
  images: v.optional(
    v.pipe(v.array(v.object({ path: v.string(), order: v.number() })), v.maxLength(5)),
    [],
  ),
  postType: v.optional(v.picklist(['normal', 'hangout']), 'normal'),
  regionCode: v.nullish(v.string()),
});

const newComment = v.object({
  content: v.pipe(v.string(), v.trim(), v.nonEmpty()),
  parentId: v.nullish(v.number()),
});

const newVote = v.object({
  targetType: v.picklist(['post', 'comment']),
  targetId: v.number(),
  voteType: v.picklist(['upvote', 'downvote']),
});

/** Posts, comments and votes of the community. */
export function boardRoutes({ world }: Services) {
  const routes = new Hono<SignedIn>();

  const upvotes = (post: Post) => votesFor(world, 'post', post.id, 'upvote').length;
  const feedScore = (post: Post) => Math.round(post.at / second) + upvotes(post) * voteWeight;
  const commentsOf = (post: Post) => world.comments.filter(({ postId }) => postId === post.id);

  const authorOf = ({ userId }: { userId: number }): Person => {
    const author = world.people.get(userId);
    if (author === undefined) throw notFound();
    return author;
  };

  const authorLine = (author: Person, personalityTag: string): CommunityAuthor => ({
    nickname: author.boardName,
    personalityTag,
    gender: author.gender,
  });

  const summary = (c: Context, post: Post): CommunityPostSummary => ({
    ...authorLine(authorOf(post), post.tag),
    id: post.id,
    categoryId: post.categoryId,
    title: post.title,
    viewCount: post.viewCount,
    commentCount: commentsOf(post).filter(({ isDeleted }) => !isDeleted).length,
    isBest: upvotes(post) >= bestVotes,
    thumbnailImage: post.images[0] ? new URL(post.images[0], origin(c)).href : null,
    createdAt: serverTime(post.at),
    postType: post.type,
    regionCode: post.regionCode ?? null,
    feedScore: feedScore(post),
  });

  const page = <Entry, Item>(
    entries: readonly Entry[],
    { lastId, limit }: { lastId?: number; limit: number },
    idOf: (entry: Entry) => number,
    convert: (entry: Entry) => Item,
  ): CommunityPage<Item> => {
    const isLast = lastId === undefined ? undefined : (entry: Entry) => idOf(entry) === lastId;
    const { items, hasNext } = pageAfter(entries, isLast, limit);
    return { items: items.map(convert), hasNext };
  };

  /** Posts that a person may read and whose author they have not blocked. */
  const visiblePosts = (person: Person) =>
    world.posts.filter((post) => !areApart(world, person, authorOf(post))).reverse();

  const readCategory = (person: Person, id: number) => {
    const category = findCategory(id);
    if (category === undefined) throw notFound();
    if (!hasAccess(person, category)) throw new Refusal(403, 'not_authorized_error');
    return category;
  };

  const readPost = (c: Context<SignedIn>) => {
    const post = world.posts.get(readId(c, 'postId'));
    if (post === undefined || areApart(world, c.get('person'), authorOf(post))) throw notFound();
    readCategory(c.get('person'), post.categoryId);
    return post;
  };

  routes.get('/post', (c) => {
    const query = readQuery(c, postFilter);
    const regionCodes = c.req.queries('regionCodes') ?? [];
    const person = c.get('person');
    const posts = visiblePosts(person).filter(
      (post) =>
        (query.categoryId === undefined || post.categoryId === query.categoryId) &&
        (query.postType === undefined || post.type === query.postType) &&
        (query.gender === undefined || authorOf(post).gender === query.gender) &&
        (query.personalityTag === undefined || post.tag === query.personalityTag) &&
        // The code of a group begins the codes of its regions.
        (regionCodes.length === 0 || regionCodes.some((code) => post.regionCode?.startsWith(code))),
    );
    if (query.type !== 'default') {
      const best = posts.filter((post) => upvotes(post) >= bestVotes);
      const shown = query.type === 'banner' ? best.slice(0, bannerPosts) : best;
      return c.json({
        data: page(
          shown,
          query,
          ({ id }) => id,
          (post) => summary(c, post),
        ),
      });
    }
    const { lastFeedScore = Infinity, lastId = Infinity, limit } = query;
    const scored = posts
      .map((post) => ({ post, score: feedScore(post) }))
      .sort((one, other) => other.score - one.score || other.post.id - one.post.id)
      .filter(
        ({ post, score }) => score < lastFeedScore || (score === lastFeedScore && post.id < lastId),
      );
    return c.json({
      data: {
        items: scored.slice(0, limit).map(({ post }) => summary(c, post)),
        hasNext: scored.length > limit,
      } satisfies CommunityPage<CommunityPostSummary>,
    });
  });

  routes.post('/post', async (c) => {
    const body = await readBody(c, newPost);
    const person = c.get('person');
    const category = readCategory(person, body.categoryId);
    const recent = world.posts.filter(
      ({ userId, at }) => userId === person.id && at > world.now() - hour,
    );
    if (recent.length >= postsPerHour) throw tooManyAttempts();
    const post = world.posts.add({
      userId: person.id,
      categoryId: category.id,
      type: body.postType,
      regionCode: body.regionCode ?? undefined,
      title: body.title,
      content: body.content,
      images: [...body.images]
        .sort((one, other) => one.order - other.order)
        .map(({ path }) => `/${path}`),
      at: world.now(),
      viewCount: 0,
      tag: selectedTag(person, category),
    });
    return c.json({ data: { id: post.id } });
  });

  routes.get('/post/me', (c) => {
    const mine = world.posts.filter(({ userId }) => userId === c.get('person').id).reverse();
    const query = readQuery(c, v.object(cursor));
    return c.json({
      data: page(
        mine,
        query,
        ({ id }) => id,
        (post) => summary(c, post),
      ),
    });
  });

  routes.get('/vote/my-upvotes', (c) => {
    const votes = world.votes
      .filter(
        ({ userId, targetType, type }) =>
          userId === c.get('person').id && targetType === 'post' && type === 'upvote',
      )
      .reverse()
      .flatMap((vote) => {
        const post = world.posts.get(vote.targetId);
        return post ? { vote, post } : [];
      });
    return c.json({
      data: page(
        votes,
        readQuery(c, v.object(cursor)),
        ({ vote }) => vote.id,
        ({ vote, post }) => ({ ...summary(c, post), voteId: vote.id }),
      ),
    });
  });

  routes.post('/post/vote', async (c) => {
    const { targetType, targetId, voteType } = await readBody(c, newVote);
    const person = c.get('person');
    const target = targetType === 'post' ? world.posts.get(targetId) : world.comments.get(targetId);
    if (target === undefined) throw notFound();
    const earlier = voteOf(world, person, targetType, targetId);
    if (earlier) world.votes.remove(earlier.id);
    // The same vote again takes it back.
    const isWithdrawn = earlier?.type === voteType;
    if (!isWithdrawn) {
      world.votes.add({ userId: person.id, targetType, targetId, type: voteType });
      if (targetType === 'post' && voteType === 'upvote') {
        notify(world, {
          userId: target.userId,
          actorId: person.id,
          type: 'post_upvote',
          postId: targetId,
        });
      }
    }
    return c.json({
      data: {
        upvoteCount: votesFor(world, targetType, targetId, 'upvote').length,
        downvoteCount: votesFor(world, targetType, targetId, 'downvote').length,
        voteType: isWithdrawn ? null : voteType,
      },
    });
  });

  routes.get('/post/:postId', (c) => {
    const post = readPost(c);
    const person = c.get('person');
    const author = authorOf(post);
    post.viewCount += 1;
    const { viewCount, commentCount, isBest, createdAt, postType, regionCode } = summary(c, post);
    const others = visiblePosts(person).filter(
      ({ id, categoryId }) => id !== post.id && categoryId === post.categoryId,
    );
    return c.json({
      data: {
        profileId: author.profileId,
        userId: author.id,
        author: authorLine(author, post.tag),
        categoryId: post.categoryId,
        postType,
        regionCode,
        title: post.title,
        content: post.content,
        images: post.images.map((path, order) => ({ path: new URL(path, origin(c)).href, order })),
        createdAt,
        isMine: author.id === person.id,
        isBest,
        canSendLike: canRequest(world, person, author),
        upvoteCount: upvotes(post),
        downvoteCount: votesFor(world, 'post', post.id, 'downvote').length,
        myReaction: voteOf(world, person, 'post', post.id)?.type ?? null,
        viewCount,
        commentCount,
        ...(c.req.query('includeRecommended') === 'true' && {
          recommendedPosts: others.slice(0, recommendedPosts).map((other) => summary(c, other)),
        }),
      } satisfies CommunityPostRecord,
    });
  });

  routes.delete('/post/:postId', (c) => {
    const post = readPost(c);
    if (post.userId !== c.get('person').id) throw new Refusal(403, 'forbidden_error');
    world.posts.remove(post.id);
    return c.json({ data: {} });
  });

  const comment = (c: Context<SignedIn>, each: Comment): CommunityCommentRecord => {
    const person = c.get('person');
    const author = authorOf(each);
    const isApart = areApart(world, person, author);
    return {
      ...authorLine(author, each.tag),
      id: each.id,
      parentId: each.parentId,
      userId: author.id,
      profileId: author.profileId,
      content: each.isDeleted ? deletedText : each.content,
      createdAt: serverTime(each.at),
      upvoteCount: votesFor(world, 'comment', each.id, 'upvote').length,
      myReaction: voteOf(world, person, 'comment', each.id)?.type ?? null,
      isMine: author.id === person.id,
      isDeleted: each.isDeleted,
      isHidden: isApart,
      isReported: world.boardReports.has(`${person.id}/comment/${each.id}`),
      isMasked: false,
      canSendLike: !isApart && canRequest(world, person, author),
      canReply: !each.isDeleted,
    };
  };

  const repliesTo = (parent: Comment) =>
    world.comments.filter(({ parentId }) => parentId === parent.id);

  routes.get('/post/:postId/comment', (c) => {
    const top = commentsOf(readPost(c)).filter(({ parentId }) => parentId === undefined);
    return c.json({
      data: page(
        top,
        readQuery(c, v.object(cursor)),
        ({ id }) => id,
        (each): CommunityCommentRecord => {
          const replies = repliesTo(each);
          return {
            ...comment(c, each),
            replyCount: replies.length,
            children: replies.slice(0, firstReplies).map((reply) => comment(c, reply)),
          };
        },
      ),
    });
  });

  const readComment = (c: Context<SignedIn>) => {
    const found = world.comments.get(readId(c, 'commentId'));
    if (found?.postId !== readPost(c).id) throw notFound();
    return found;
  };

  routes.get('/post/:postId/comment/:commentId/reply', (c) =>
    c.json({ data: { items: repliesTo(readComment(c)).map((reply) => comment(c, reply)) } }),
  );

  routes.post('/post/:postId/comment', async (c) => {
    const { content, parentId } = await readBody(c, newComment);
    const post = readPost(c);
    const person = c.get('person');
    const parent = parentId ? world.comments.get(parentId) : undefined;
    if (parentId && (parent?.postId !== post.id || parent.isDeleted)) throw notFound();
    const added = world.comments.add({
      postId: post.id,
      parentId: parent?.parentId ?? parent?.id,
      userId: person.id,
      content,
      at: world.now(),
      isDeleted: false,
      tag: selectedTag(person, findCategory(post.categoryId) ?? boardCategories[0]),
    });
    for (const userId of new Set([post.userId, parent?.userId ?? post.userId])) {
      notify(world, { userId, actorId: person.id, type: 'post_comment', postId: post.id });
    }
    return c.json({ data: { id: added.id } });
  });

  routes.delete('/post/:postId/comment/:commentId', (c) => {
    const found = readComment(c);
    if (found.userId !== c.get('person').id) throw new Refusal(403, 'forbidden_error');
    found.isDeleted = true;
    return c.json({ data: {} });
  });

  routes.get('/comment/me', (c) => {
    const mine = world.comments
      .filter(({ userId, isDeleted }) => userId === c.get('person').id && !isDeleted)
      .reverse()
      .flatMap((each) => {
        const post = world.posts.get(each.postId);
        return post ? { each, post } : [];
      });
    return c.json({
      data: page(
        mine,
        readQuery(c, v.object(cursor)),
        ({ each }) => each.id,
        ({ each, post }): CommunityMyCommentRecord => ({
          id: each.id,
          postId: post.id,
          categoryId: post.categoryId,
          postTitle: post.title,
          content: each.content,
          createdAt: serverTime(each.at),
        }),
      ),
    });
  });

  const voters = (c: Context<SignedIn>, targetType: Vote['targetType'], targetId: number) => {
    const person = c.get('person');
    const category = findCategory(readPost(c).categoryId) ?? boardCategories[0];
    const votes = votesFor(world, targetType, targetId, 'upvote')
      .reverse()
      .filter((vote) => !areApart(world, person, authorOf(vote)));
    return c.json({
      data: page(
        votes,
        readQuery(c, v.object(cursor)),
        ({ id }) => id,
        (vote): CommunityVoterRecord => {
          const voter = authorOf(vote);
          return {
            ...authorLine(voter, selectedTag(voter, category)),
            id: vote.id,
            profileId: voter.profileId,
            isMe: voter.id === person.id,
            canSendLike: canRequest(world, person, voter),
          };
        },
      ),
    });
  };

  routes.get('/post/:postId/voters', (c) => voters(c, 'post', readPost(c).id));
  routes.get('/post/:postId/comment/:commentId/voters', (c) =>
    voters(c, 'comment', readComment(c).id),
  );

  return routes;
}
