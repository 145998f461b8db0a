import type { CommunityVoteType } from '@/core/api/records/community';

type Reaction = CommunityVoteType | null;
type Votes = { myReaction: Reaction; upvoteCount: number; downvoteCount?: number };

const countOf = (type: CommunityVoteType, reaction: Reaction) => (reaction === type ? 1 : 0);

/** What the server will make of a vote: the same one again takes it back, the other one replaces it. */
export function toggleVote<Target extends Votes>(target: Target, pressed: CommunityVoteType) {
  const before = target.myReaction;
  const after = before === pressed ? null : pressed;
  const recount = (type: CommunityVoteType, count: number) =>
    Number(count) + countOf(type, after) - countOf(type, before);
  return {
    ...target,
    myReaction: after,
    upvoteCount: recount('upvote', target.upvoteCount),
    ...(target.downvoteCount !== undefined && {
      downvoteCount: recount('downvote', target.downvoteCount),
    }),
  };
}
