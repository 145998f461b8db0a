import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import type { CommunityCommentRecord } from '@/core/api/records/community';
import { CommunityMentionText } from '@/features/community/parts/CommunityMentionText';
import { CommunityUserInfo } from '@/features/community/parts/CommunityUserInfo';
import { Text } from '@/ui/components/Text';
import { Touchable } from '@/ui/components/Touchable';
import { MoreIosOutlinedIcon } from '@/ui/icons';
import { MirvoColor } from '@/ui/tokens/colors';

import { CommentActions } from './CommentActions';
import { CommentAuthorLine } from './CommentAuthorLine';
import { isInactiveComment, type CommentThread } from './commentRow';

type CommentItemViewProps = CommentThread & {
  comment: CommunityCommentRecord;
  isReply?: boolean;
  /** The comment above is masked: the reply must not give its author's name away. */
  isMentionMasked?: boolean;
};

/** One comment or reply. */
export function CommunityDetailCommentItemView({
  comment,
  isReply = false,
  isMentionMasked = false,
  ...thread
}: CommentItemViewProps) {
  const { t } = useTranslation();
  const { id, content, gender, nickname, personalityTag, isMine } = comment;

  if (comment.isMasked) {
    return (
      <View style={[styles.row, isReply && styles.reply, styles.masked]}>
        <Text color="black-op-20">{content}</Text>
      </View>
    );
  }

  const isInactive = isInactiveComment(comment);
  const { onPressDelete, onPressMore } = thread;
  return (
    <CommunityUserInfo
      gender={gender}
      nickname={nickname}
      personalityTypeTag={personalityTag}
      isMine={isMine}
      defaultLayout={false}
      containerStyle={[
        styles.row,
        isReply && styles.reply,
        id === thread.mentionTargetId && styles.answered,
      ]}
    >
      <CommunityUserInfo.Avatar size={20} />
      <View style={styles.texts}>
        <View style={styles.line}>
          <CommentAuthorLine comment={comment} {...thread} />
          {!isInactive && (
            <Touchable
              label={t('더보기.t')}
              hitSlop={12}
              onPress={() => (isMine ? onPressDelete(id) : onPressMore(comment))}
              style={({ pressed }) => [styles.more, pressed && styles.pressed]}
            >
              <MoreIosOutlinedIcon width={16} color={MirvoColor.BlackOp40} />
            </Touchable>
          )}
        </View>
        <CommunityMentionText
          content={content}
          maskedMentionLabel={isMentionMasked ? t('숨긴상대.t') : undefined}
          color={isInactive ? 'black-op-20' : 'black'}
        />
        {!isInactive && <CommentActions comment={comment} {...thread} />}
      </View>
    </CommunityUserInfo>
  );
}

export const REPLY_INDENT = 40;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, paddingHorizontal: 16, paddingVertical: 10 },
  reply: { paddingLeft: REPLY_INDENT },
  masked: { marginVertical: 4, backgroundColor: MirvoColor.BlueGray },
  answered: { backgroundColor: MirvoColor.MirvoPurpleOp05 },
  texts: { flex: 1, gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  more: { marginLeft: 'auto' },
  pressed: { opacity: 0.6 },
});
