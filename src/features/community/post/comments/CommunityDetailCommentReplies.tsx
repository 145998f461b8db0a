import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';

import type { CommunityCommentRecord } from '@/core/api/records/community';
import { useCommunityCommentRepliesQuery } from '@/features/community/core';
import { NextPageFooter } from '@/ui/components/BasicFlatList';
import { Text } from '@/ui/components/Text';
import { Touchable } from '@/ui/components/Touchable';
import { ReplyThreadIcon } from '@/ui/icons';
import { MirvoColor } from '@/ui/tokens/colors';

import type { CommentThread } from './commentRow';
import { CommunityDetailCommentItemView, REPLY_INDENT } from './CommunityDetailCommentItemView';

/** The server sends so many along with their comment. */
const INLINE_COUNT = 3;

type CommentRepliesProps = CommentThread & {
  commentId: number;
  /** The first replies. */
  comments: CommunityCommentRecord[];
  parentComment: CommunityCommentRecord;
};

export function CommunityDetailCommentReplies({
  commentId,
  comments,
  parentComment,
  ...thread
}: CommentRepliesProps) {
  const { t } = useTranslation();
  const [hasAsked, setHasAsked] = useState(false);
  const isExpanded = hasAsked || thread.answeredCommentIds.includes(commentId);
  const hiddenCount = (parentComment.replyCount ?? 0) - INLINE_COUNT;
  const hasMore = hiddenCount > 0;
  const replies = useCommunityCommentRepliesQuery({
    postId: thread.postId,
    commentId,
    enabled: isExpanded && hasMore,
  });
  if (comments.length === 0) return null;

  const furtherReplies = isExpanded ? replies.data?.items.slice(INLINE_COUNT) : undefined;
  return (
    <>
      {[...comments.slice(0, INLINE_COUNT), ...(furtherReplies ?? [])].map((reply) => (
        <CommunityDetailCommentItemView
          key={reply.id}
          {...thread}
          comment={reply}
          isReply
          isMentionMasked={parentComment.isMasked}
        />
      ))}
      {hasMore && !isExpanded && (
        <Touchable
          label={t('답글 {{count}}개 더보기.t', { count: hiddenCount })}
          onPress={() => setHasAsked(true)}
          style={({ pressed }) => [styles.more, pressed && styles.pressed]}
        >
          <ReplyThreadIcon width={16} color={MirvoColor.BlackOp40} />
          <Text size={13} lineHeight={18} color="black-op-40">
            {t('답글 {{count}}개 더보기.t', { count: hiddenCount })}
          </Text>
        </Touchable>
      )}
      <NextPageFooter
        query={{
          isFetchingNextPage: replies.isLoading,
          isFetchNextPageError: isExpanded && replies.isLoadingError,
          fetchNextPage: replies.refetch,
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  more: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 4,
    marginLeft: REPLY_INDENT,
    paddingVertical: 8,
    paddingRight: 16,
  },
  pressed: { opacity: 0.6 },
});
