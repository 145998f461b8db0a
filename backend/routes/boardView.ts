/*
 * Gives the board's routes one shared way to read posts: who may see them, under which name the
 * author appears, and how a post looks in a list. `createBoardView` closes over one `World`, and
 * the functions it returns look everything up in that world on each call, so scores, counts and
 * names follow its current rows. A single post comes through `readPost`, which settles visibility
 * before category access. Lists are cut by `page` or `pageOfNewest`, and both leave the cutting
 * itself to `pageAfter`.
 */
import type { Context } from 'hono';
import * as v from 'valibot';
import type {
  CommunityAuthor,
  CommunityPage,
  CommunityPostSummary,
} from '../../src/core/api/records/community';
import { Refusal, notFound } from '../refusal';
import { pageAfter } from '../http/paging';
import { origin, queryNumber, readId, type SignedIn } from '../http/requests';
import { boardNameAt, findCategory, hasAccess, votesFor } from '../world/board';
import type { Person } from '../world/people';
import { areApartOnBoard, isHiddenOnBoard } from '../world/relations';
import type { Post } from '../world/rows';
import type { Row } from '../world/table';
import { second, serverTime } from '../world/time';
import type { World } from '../world/world';

/**
 * The number itself is enough: a post with 6 upvotes is best, one with 5 is not.
 */
export const bestVotes = 6;
/** How many seconds newer an upvote makes a post. */
const voteWeight = 900;

/**
 * Valibot runs the default through `queryNumber` like any sent value, which is why it is the
 * string '20' and not a number.
 */
export const cursor = { lastId: v.optional(queryNumber), limit: v.optional(queryNumber, '20') };

/** Whether a person's requests and news still list, and count, somebody. */
export function isStillThere(world: World, person: Person, otherId: number): boolean {
  // An id that leads to nobody answers false, the same as somebody kept apart from this person.
  const other = world.people.get(otherId);
  return other !== undefined && !areApartOnBoard(world, person, other);
}

/** One page of rows, the newest first. It goes on behind `lastId` even if that row is no longer among them. */
export const pageOfNewest = <Entry extends Row>(
  entries: readonly Entry[],
  { lastId = Infinity, limit }: { lastId?: number; limit: number },
) =>
  pageAfter(
    entries.filter(({ id }) => id < lastId),
    { limit },
    ({ id }) => id,
  );

/** What the posts and the comments of the board have in common. */
export function createBoardView(world: World) {
  const upvotes = (post: Post) => votesFor(world, 'post', post.id, 'upvote').length;
  // Two upvotes add 1800, so such a post ties with one without votes written half an hour later.
  const feedScore = (post: Post) => Math.round(post.at / second) + upvotes(post) * voteWeight;
  const commentsOf = (post: Post) => world.comments.filter(({ postId }) => postId === post.id);

  // Anything built from a row needs its author in `world.people`; a missing one ends the whole
  // request as not found.
  const authorOf = ({ userId }: { userId: number }): Person => {
    const author = world.people.get(userId);
    if (author === undefined) throw notFound();
    return author;
  };

  // `at` picks the moment whose nickname is shown. `summary` passes the time of the post, so a
  // later rename leaves it alone; without `at` the current name is used.
  const authorLine = (
    author: Person,
    personalityTag: string,
    at = world.now(),
  ): CommunityAuthor => ({
    nickname: boardNameAt(author, at),
    personalityTag,
    gender: author.gender,
  });

  const summary = (c: Context, post: Post): CommunityPostSummary => ({
    ...authorLine(authorOf(post), post.tag, post.at),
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
    position: { lastId?: number; limit: number },
    idOf: (entry: Entry) => number,
    convert: (entry: Entry) => Item,
  ): CommunityPage<Item> => {
    // Cuts first and converts afterwards, so `convert` runs just for the rows of this page, and
    // `idOf` has to work on the unconverted entry.
    const { items, hasNext } = pageAfter(entries, position, idOf);
    return { items: items.map(convert), hasNext };
  };

  /** Posts that a person may read and whose author they have neither hidden nor blocked. */
  const visiblePosts = (person: Person) =>
    world.posts.filter((post) => !isHiddenOnBoard(world, person, authorOf(post))).reverse();

  // An unknown category is not found, while a known one that is closed to this person is refused
  // with 403.
  const readCategory = (person: Person, id: number) => {
    const category = findCategory(id);
    if (category === undefined) throw notFound();
    if (!hasAccess(person, category)) throw new Refusal(403, 'not_authorized_error');
    return category;
  };

  const readPost = (c: Context<SignedIn>) => {
    const post = world.posts.get(readId(c, 'postId'));
    // A hidden author's post gets the same answer as a missing one. This comes before the category
    // check, so such a post in a closed category is also not found rather than a 403.
    if (post === undefined || isHiddenOnBoard(world, c.get('person'), authorOf(post)))
      throw notFound();
    // Called for its refusal alone; the category it returns is not needed here.
    readCategory(c.get('person'), post.categoryId);
    return post;
  };

  return {
    upvotes,
    feedScore,
    commentsOf,
    authorOf,
    authorLine,
    summary,
    page,
    visiblePosts,
    readCategory,
    readPost,
  };
}
