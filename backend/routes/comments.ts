/*
 * Serves the comments below a post, a person's own comments, and the lists of who upvoted a post
 * or a comment. Requests that name a post pass through `readPost`, and those that name a comment
 * also through `readComment`, so a post the person may not see closes everything below it. Rows
 * are turned into records for the person asking, since masking, reactions and permissions depend
 * on who reads. Deleting sets a flag and keeps the row, which lets replies hang on to their
 * parent.
 */
import { Hono, type Context } from 'hono';
import * as v from 'valibot';
import type {
  CommunityCommentRecord,
  CommunityMyCommentRecord,
  CommunityVoterRecord,
} from '../../src/core/api/records/community';
import { Refusal, notFound } from '../refusal';
import { readBody, readId, readQuery, type SignedIn } from '../http/requests';
import type { Services } from '../services';
import { boardCategories, findCategory, selectedTag, voteOf, votesFor } from '../world/board';
import { writeComment } from '../world/boardDeeds';
import { canRequest, isHiddenOnBoard } from '../world/relations';
import type { Comment, Vote } from '../world/rows';
import { serverTime } from '../world/time';
import { createBoardView, cursor } from './boardView';

/**
 * Limits the replies sent along with a parent. With five replies, `replyCount` says 5 and
 * `children` holds 3; the reply route returns all five.
 */
const firstReplies = 3;
const deletedText = '삭제된 댓글입니다.';
const maskedText = '숨긴 상대의 댓글입니다.';

/**
 * Trimming runs before the check for emptiness, so a comment of nothing but blanks is refused.
 */
const newComment = v.object({
  content: v.pipe(v.string(), v.trim(), v.nonEmpty()),
  parentId: v.nullish(v.number()),
});

/** Comments of the community, and who voted for what. */
export function commentRoutes({ world }: Services) {
  const routes = new Hono<SignedIn>();
  const { commentsOf, authorOf, authorLine, page, readPost } = createBoardView(world);

  // A comment by a hidden author or a deleted one keeps its place in the thread and loses just its
  // text. Hidden is tested first, so a comment that is both shows the masked text. The nickname is
  // the one the author had when writing.
  const comment = (c: Context<SignedIn>, each: Comment): CommunityCommentRecord => {
    const person = c.get('person');
    const author = authorOf(each);
    const isHidden = isHiddenOnBoard(world, person, author);
    return {
      ...authorLine(author, each.tag, each.at),
      id: each.id,
      parentId: each.parentId,
      userId: author.id,
      profileId: author.profileId,
      content: isHidden ? maskedText : each.isDeleted ? deletedText : each.content,
      createdAt: serverTime(each.at),
      upvoteCount: votesFor(world, 'comment', each.id, 'upvote').length,
      myReaction: voteOf(world, person, 'comment', each.id)?.type ?? null,
      isMine: author.id === person.id,
      isDeleted: each.isDeleted,
      isHidden,
      isReported: world.boardReports.has(`${person.id}/comment/${each.id}`),
      isMasked: isHidden,
      canSendLike: !isHidden && canRequest(world, person, author),
      canReply: !isHidden && !each.isDeleted,
    };
  };

  // Deleted replies are included; `comment` replaces their text later.
  const repliesTo = (parent: Comment) =>
    world.comments.filter(({ parentId }) => parentId === parent.id);

  routes.get('/post/:postId/comment', (c) => {
    // Paging counts top-level comments alone, so `lastId` is the id of one of those and replies
    // never use up the limit.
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
    // The comment has to belong to the post in the path. An unknown comment ends here as well,
    // because its `postId` is then undefined and equals no post id.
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
    // A `parentId` that is missing, null or 0 makes a top-level comment.
    const parent = parentId ? world.comments.get(parentId) : undefined;
    // The replies below a deleted comment stay, and can be answered.
    if (parentId && parent?.postId !== post.id) throw notFound();
    const { id } = writeComment(world, person, post, content, parent);
    return c.json({ data: { id } });
  });

  routes.delete('/post/:postId/comment/:commentId', (c) => {
    const found = readComment(c);
    // Reading comes first, so a comment that is missing or out of sight is not found, and 403 is
    // left for visible comments of others.
    if (found.userId !== c.get('person').id) throw new Refusal(403, 'forbidden_error');
    // The row and its content stay in the world. Taking it out would leave the replies with a
    // parent that no longer exists.
    found.isDeleted = true;
    return c.json({ data: {} });
  });

  routes.get('/comment/me', (c) => {
    // Turns the comments round and drops those whose post is gone. Both happen before paging, so a
    // dropped comment leaves no hole in a page.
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

  // Serves both kinds of target. The post is read even for votes on a comment, because its
  // category decides which tag a voter is shown with.
  const voters = (c: Context<SignedIn>, targetType: Vote['targetType'], targetId: number) => {
    const person = c.get('person');
    // `readPost` has already refused a post of an unknown category, so the fallback just settles
    // the type.
    const category = findCategory(readPost(c).categoryId) ?? boardCategories[0];
    // Hidden voters go before the page is cut, which keeps pages full.
    const votes = votesFor(world, targetType, targetId, 'upvote')
      .reverse()
      .filter((vote) => !isHiddenOnBoard(world, person, authorOf(vote)));
    return c.json({
      data: page(
        votes,
        readQuery(c, v.object(cursor)),
        ({ id }) => id,
        (vote): CommunityVoterRecord => {
          // No time is passed to `authorLine` below, so voters appear under their present
          // nickname, unlike the authors of comments.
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
  // Going through `readComment` ties the comment to the post in the path before any vote is looked
  // up.
  routes.get('/post/:postId/comment/:commentId/voters', (c) =>
    voters(c, 'comment', readComment(c).id),
  );

  return routes;
}
