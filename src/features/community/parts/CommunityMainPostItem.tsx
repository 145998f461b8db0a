import { StyleSheet, View } from 'react-native';

import type { CommunityPostSummary } from '@/core/api/records/community';
import { getFormatTimeAgo } from '@/core/dates/relativeTime';
import { Text } from '@/ui/components/Text';
import { Touchable } from '@/ui/components/Touchable';
import { BestBadgeIcon } from '@/ui/icons';
import { MirvoColor } from '@/ui/tokens/colors';

import { CommunityPostMetadataRow } from './CommunityPostMetadataRow';
import { CommunityRegionRow } from './CommunityRegionRow';
import { CommunityUserInfo } from './CommunityUserInfo';
import { PostTitleRow } from './PostTitleRow';
import { usePostCounts } from './usePostCounts';
import { usePostRegionName } from './usePostRegionName';

type CommunityMainPostItemProps = {
  post: CommunityPostSummary;
  /** For lists that hold posts of several categories. */
  categoryDisplayName?: string;
  onPress: () => void;
};

/** A post in any list. */
export function CommunityMainPostItem({
  post,
  categoryDisplayName,
  onPress,
}: CommunityMainPostItemProps) {
  const regionName = usePostRegionName(post);
  const counts = usePostCounts(post);
  const isHangout = post.postType === 'hangout';
  return (
    <Touchable
      label={post.title}
      onPress={onPress}
      style={({ pressed }) => [styles.item, pressed && styles.pressed]}
    >
      {(post.isBest || categoryDisplayName !== undefined) && (
        <View style={styles.heading}>
          {post.isBest && <BestBadgeIcon />}
          {categoryDisplayName !== undefined && (
            <Text size={13} lineHeight={18} weight="medium" color="black-op-60" numberOfLines={1}>
              {categoryDisplayName}
            </Text>
          )}
        </View>
      )}
      <CommunityUserInfo.Horizontal
        gender={post.gender}
        nickname={post.nickname}
        personalityTypeTag={post.personalityTag}
        isShowAvatar={false}
      />
      <PostTitleRow post={post} style={isHangout ? styles.wideGap : styles.gap} />
      <CommunityRegionRow regionName={regionName} containerStyle={styles.gap} />
      <CommunityPostMetadataRow
        items={[{ content: getFormatTimeAgo(post.createdAt) }, ...counts]}
        containerStyle={isHangout ? styles.wideGap : styles.gap}
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  item: { paddingHorizontal: 16, paddingVertical: 16 },
  pressed: { backgroundColor: MirvoColor.BlueGray },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 4, marginBottom: 6 },
  gap: { marginTop: 4 },
  wideGap: { marginTop: 6 },
});
