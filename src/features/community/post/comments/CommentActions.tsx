import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import type { CommunityCommentRecord } from '@/core/api/records/community';
import { Text } from '@/ui/components/Text';
import { Touchable } from '@/ui/components/Touchable';
import { RatingUpFilledIcon, RatingUpIcon } from '@/ui/icons';
import { MirvoColor } from '@/ui/tokens/colors';
import type { ColorInput } from '@/ui/tokens/colorToken';

import type { CommentThread } from './commentRow';

type TextActionProps = {
  text: string;
  label?: string;
  color: ColorInput;
  disabled?: boolean;
  onPress: () => void;
};

const TextAction = ({ text, label = text, color, disabled, onPress }: TextActionProps) => (
  <Touchable
    label={label}
    disabled={disabled}
    hitSlop={{ top: 10, bottom: 10, left: 4, right: 4 }}
    onPress={onPress}
    style={({ pressed }) => pressed && styles.pressed}
  >
    <Text size={13} lineHeight={18} color={color}>
      {text}
    </Text>
  </Touchable>
);

type CommentActionsProps = Pick<
  CommentThread,
  'onPressLike' | 'onShowLikeUsers' | 'onPressReply' | 'onPressFriendRequest'
> & { comment: CommunityCommentRecord };

/** The row below a comment's text. */
export function CommentActions({
  comment,
  onPressLike,
  onShowLikeUsers,
  onPressReply,
  onPressFriendRequest,
}: CommentActionsProps) {
  const { t } = useTranslation();
  const { isMine, upvoteCount, canReply, canSendLike } = comment;
  const isUpvoted = comment.myReaction === 'upvote';
  const countColor = isUpvoted ? 'mirvo-purple' : 'black-op-40';
  return (
    <View style={styles.row}>
      <View style={styles.votes}>
        <Touchable
          label={t('추천.t')}
          aria-selected={isUpvoted}
          hitSlop={{ top: 10, bottom: 10, left: 10, right: 2 }}
          onPress={() => onPressLike(comment)}
          style={({ pressed }) => pressed && styles.pressed}
        >
          {isUpvoted ? (
            <RatingUpFilledIcon width={16} color={MirvoColor.MirvoPurple} />
          ) : (
            <RatingUpIcon width={16} color={MirvoColor.BlackOp40} />
          )}
        </Touchable>
        {isMine ? (
          <TextAction
            text={String(upvoteCount)}
            label={t('{{count}}명 보기.t', { count: upvoteCount })}
            color={countColor}
            onPress={() => onShowLikeUsers(comment)}
          />
        ) : (
          <Text size={13} lineHeight={18} color={countColor}>
            {upvoteCount}
          </Text>
        )}
      </View>
      {canReply && (
        <TextAction
          text={t('답글 달기.t')}
          color="black-op-40"
          onPress={() => onPressReply(comment)}
        />
      )}
      {!isMine && (
        <TextAction
          text={t('친구 신청.t')}
          color={canSendLike ? 'mirvo-purple' : 'black-op-20'}
          disabled={!canSendLike}
          onPress={() => onPressFriendRequest(comment)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, marginTop: 4 },
  votes: { flexDirection: 'row', alignItems: 'center', gap: 4, minWidth: 32 },
  pressed: { opacity: 0.6 },
});
