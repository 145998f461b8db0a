import { StyleSheet, View } from 'react-native';

import type { CommunityMyCommentRecord } from '@/core/api/records/community';
import { getFormatTimeAgo } from '@/core/dates/relativeTime';
import { CommunityMentionText } from '@/features/community/parts/CommunityMentionText';
import { CommunityPostMetadataRow } from '@/features/community/parts/CommunityPostMetadataRow';
import { Touchable } from '@/ui/components/Touchable';
import { CornerMarkIcon } from '@/ui/icons';
import { MirvoColor } from '@/ui/tokens/colors';

type CommunityMyCommentItemProps = {
  comment: CommunityMyCommentRecord;
  categoryDisplayName: string;
  onPress: () => void;
};

/** A comment of the user's own, below the post that it stands on. */
export function CommunityMyCommentItem({
  comment,
  categoryDisplayName,
  onPress,
}: CommunityMyCommentItemProps) {
  const { postTitle, content, createdAt } = comment;
  return (
    <Touchable
      label={`${postTitle}, ${content}`}
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <CommunityPostMetadataRow
        items={[
          { content: categoryDisplayName },
          { content: postTitle, isShrinkable: true },
          { content: getFormatTimeAgo(createdAt) },
        ]}
      />
      <View style={styles.comment}>
        <CornerMarkIcon width={12} color={MirvoColor.BlackOp40} />
        <CommunityMentionText
          content={content}
          mentionColor="black-op-40"
          weight="semibold"
          numberOfLines={1}
          style={styles.text}
        />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { gap: 4, paddingHorizontal: 16, paddingVertical: 16 },
  pressed: { backgroundColor: MirvoColor.BlueGray },
  comment: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  text: { flexShrink: 1 },
});
