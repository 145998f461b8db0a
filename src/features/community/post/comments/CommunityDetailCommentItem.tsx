import type { CommunityCommentRecord } from '@/core/api/records/community';

import type { CommentThread } from './commentRow';
import { CommunityDetailCommentItemView } from './CommunityDetailCommentItemView';
import { CommunityDetailCommentReplies } from './CommunityDetailCommentReplies';

type CommentItemProps = CommentThread & { comment: CommunityCommentRecord };

/** A comment with the replies to it. */
export const CommunityDetailCommentItem = ({ comment, ...thread }: CommentItemProps) => (
  <>
    <CommunityDetailCommentItemView comment={comment} {...thread} />
    {comment.children && (
      <CommunityDetailCommentReplies
        {...thread}
        commentId={comment.id}
        comments={comment.children}
        parentComment={comment}
      />
    )}
  </>
);
