import { StyleSheet, View } from 'react-native';

import type { CommunityPostSummary } from '@/core/api/records/community';
import { Touchable } from '@/ui/components/Touchable';
import { ImagePlaceholderIcon } from '@/ui/icons';
import { MirvoColor } from '@/ui/tokens/colors';

import { CommunityMainItemTitle } from '../../parts/CommunityMainItemTitle';
import { CommunityPostMetadataRow } from '../../parts/CommunityPostMetadataRow';
import { CommunityRegionRow } from '../../parts/CommunityRegionRow';
import { CommunityUserInfo } from '../../parts/CommunityUserInfo';
import { usePostCounts } from '../../parts/usePostCounts';
import { usePostRegionName } from '../../parts/usePostRegionName';

type CommunityMainHangoutCardProps = { post: CommunityPostSummary; onPress: () => void };

/** Somebody who would like to meet. */
export function CommunityMainHangoutCard({ post, onPress }: CommunityMainHangoutCardProps) {
  const regionName = usePostRegionName(post);
  const counts = usePostCounts(post);
  return (
    <Touchable
      label={post.title}
      onPress={onPress}
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    >
      <CommunityUserInfo gender={post.gender} personalityTypeTag={post.personalityTag}>
        <CommunityUserInfo.PersonalityChip />
        <CommunityRegionRow regionName={regionName} containerStyle={styles.region} />
      </CommunityUserInfo>
      <View style={styles.title}>
        <CommunityMainItemTitle numberOfLines={2}>{post.title}</CommunityMainItemTitle>
      </View>
      <View style={styles.facts}>
        <CommunityPostMetadataRow items={counts} />
        {Boolean(post.thumbnailImage) && <ImagePlaceholderIcon width={16} height={16} />}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    width: 240,
    gap: 8,
    padding: 16,
    borderRadius: 12,
    backgroundColor: MirvoColor.White,
  },
  pressed: { opacity: 0.6 },
  region: { flexShrink: 1 },
  title: { height: 44 },
  facts: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
