import type { CommunityVoteType } from '../../src/core/api/records/community';
import { boardCategories, findCategory, notify, selectedTag, voteOf } from './board';
import type { Person } from './people';
import { isFromBoard, sendLike } from './relations';
import type { Comment, Connection, Like, Post, Vote } from './rows';
import type { World } from './world';

type NewPost = Pick<Post, 'categoryId' | 'type' | 'regionCode' | 'title' | 'content' | 'images'>;

const categoryOf = (post: Pick<Post, 'categoryId'>) =>
  findCategory(post.categoryId) ?? boardCategories[0];

export const writePost = (world: World, author: Person, post: NewPost): Post =>
  world.posts.add({
    ...post,
    userId: author.id,
    at: world.now(),
    viewCount: 0,
    tag: selectedTag(author, categoryOf(post)),
  });

/** Adds a comment, or a reply to `parent`, and tells those whom it answers. */
export function writeComment(
  world: World,
  person: Person,
  post: Post,
  content: string,
  parent?: Comment,
): Comment {
  const comment = world.comments.add({
    postId: post.id,
    parentId: parent?.parentId ?? parent?.id,
    userId: person.id,
    content,
    at: world.now(),
    isDeleted: false,
    tag: selectedTag(person, categoryOf(post)),
  });
  for (const userId of new Set([post.userId, parent?.userId ?? post.userId]))
    notify(world, { userId, actorId: person.id, type: 'post_comment', postId: post.id });
  return comment;
}

/** Votes for or against something; the same vote again takes it back. Gives the vote that now stands. */
export function castVote(
  world: World,
  person: Person,
  targetType: Vote['targetType'],
  target: Post | Comment,
  type: CommunityVoteType,
): CommunityVoteType | null {
  const earlier = voteOf(world, person, targetType, target.id);
  if (earlier) world.votes.remove(earlier.id);
  if (earlier?.type === type) return null;
  world.votes.add({ userId: person.id, targetType, targetId: target.id, type });
  if (targetType === 'post' && type === 'upvote') {
    const { id: postId, userId } = target;
    notify(world, { userId, actorId: person.id, type: 'post_upvote', postId });
  }
  return type;
}

/** The post below which a friend request was sent. */
export function postOf(world: World, source: Like['source']): Post | undefined {
  const vote = source?.type === 'vote' ? world.votes.get(source.id) : undefined;
  const { type, id } = vote ? { type: vote.targetType, id: vote.targetId } : (source ?? {});
  if (id === undefined) return undefined;
  return world.posts.get(type === 'comment' ? (world.comments.get(id)?.postId ?? 0) : id);
}

/** Asks somebody on the board to become a friend, who is told of it there. */
export function requestFriend(
  world: World,
  sender: Person,
  target: Person,
  details: Pick<Like, 'category' | 'message' | 'source'>,
): Like | Connection {
  const sent = sendLike(world, sender, target, { ...details, path: 'community', tags: [] });
  if ('channelUrl' in sent || sent.hiddenFrom.includes(target.id)) return sent;
  notify(world, {
    userId: target.id,
    actorId: sender.id,
    type: details.category === 'like' ? 'send_community_like' : 'send_community_special_like',
    likeId: sent.id,
    postId: postOf(world, details.source)?.id,
  });
  return sent;
}

/** Shows two people who the other one is, and lets the sender of the request know. */
export function openRequest(world: World, like: Like): void {
  if (like.isViewed) return;
  const opened = { isViewed: true, readAt: world.now() };
  Object.assign(like, opened);
  // Whoever was asked may have asked as well.
  const answer = world.likes.find(
    (each) =>
      isFromBoard(each) && each.userId === like.targetUserId && each.targetUserId === like.userId,
  );
  if (answer) Object.assign(answer, opened);
  const { id: likeId, userId, targetUserId: actorId } = like;
  const postId = postOf(world, like.source)?.id;
  notify(world, { userId, actorId, type: 'read_community_like', likeId, postId });
}
