import type { CommunityCommentRecord } from '@/core/api/records/community';

type HandleComment = (comment: CommunityCommentRecord) => void;

/** What a comment's row needs beside the comment: all rows of a thread get the same. */
export type CommentThread = {
  postId: number;
  postAuthorNickname: string;
  postAuthorUserId: number;
  /** The comment that is being answered. */
  mentionTargetId?: number;
  /** The top-level comments that the user has answered on this visit. Their replies all show. */
  answeredCommentIds: readonly number[];
  openPersonalityResultScreen: (personalityTag: string) => () => void;
  onPressReply: HandleComment;
  onPressMore: HandleComment;
  onPressFriendRequest: HandleComment;
  onPressDelete: (commentId: number) => void;
  onPressLike: HandleComment;
  onShowLikeUsers: HandleComment;
};

/** Its text still stands in the thread, but there is nothing to do with it. */
export const isInactiveComment = ({ isDeleted, isHidden, isReported }: CommunityCommentRecord) =>
  isDeleted || isHidden || isReported;
