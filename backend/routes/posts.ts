import { Hono } from 'hono';
import * as v from 'valibot';
import type {
  CommunityPage,
  CommunityPostRecord,
  CommunityPostSummary,
} from '../../src/core/api/records/community';
import { Refusal, notFound, tooManyAttempts } from '../refusal';
import { origin, queryNumber, readBody, readQuery, type SignedIn } from '../http/requests';
import type { Services } from '../services';
import { voteOf, votesFor } from '../world/board';
import { castVote, writePost } from '../world/boardDeeds';
import { canRequest, isHiddenOnBoard } from '../world/relations';
import { hour } from '../world/time';
import { bestVotes, createBoardView, cursor } from './boardView';

const bannerPosts = 5;
const recommendedPosts = 5;
const postsPerHour = 10;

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
  title: v.pipe(v.string(), v.regex(/\S/)),
  // Blanks count as content, as they do in the app.
  content: v.pipe(v.string(), v.nonEmpty()),
  images: v.optional(
    v.pipe(v.array(v.object({ path: v.string(), order: v.number() })), v.maxLength(5)),
    [],
  ),
  postType: v.optional(v.picklist(['normal', 'hangout']), 'normal'),
  regionCode: v.nullish(v.string()),
});
const newVote = v.object({
  targetType: v.picklist(['post', 'comment']),
  targetId: v.number(),
  voteType: v.picklist(['upvote', 'downvote']),
});

/** Posts of the community and the votes on them. */
export function postRoutes({ world }: Services) {
  const routes = new Hono<SignedIn>();
  const {
    upvotes,
    feedScore,
    authorOf,
    authorLine,
    summary,
    page,
    visiblePosts,
    readCategory,
    readPost,
  } = createBoardView(world);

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
      const shown =
        query.type === 'banner'
          ? posts.filter(({ type }) => type === 'hangout').slice(0, bannerPosts)
          : posts.filter((post) => upvotes(post) >= bestVotes);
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
    const post = writePost(world, person, {
      categoryId: category.id,
      type: body.postType,
      regionCode: body.regionCode ?? undefined,
      title: body.title,
      content: body.content,
      images: [...body.images]
        .sort((one, other) => one.order - other.order)
        .map(({ path }) => `/${path}`),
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
        return post && !isHiddenOnBoard(world, c.get('person'), authorOf(post))
          ? { vote, post }
          : [];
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
    const standing = castVote(world, person, targetType, target, voteType);
    return c.json({
      data: {
        upvoteCount: votesFor(world, targetType, targetId, 'upvote').length,
        downvoteCount: votesFor(world, targetType, targetId, 'downvote').length,
        voteType: standing,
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
        author: authorLine(author, post.tag, post.at),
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

  return routes;
}
