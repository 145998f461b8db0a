import { StyleSheet, View } from 'react-native';

import type { CommunityPostSummary } from '@/core/api/records/community';
import { Text } from '@/ui/components/Text';
import { Touchable } from '@/ui/components/Touchable';
import { MirvoColor } from '@/ui/tokens/colors';

import { CommunityUserInfo } from '../../parts/CommunityUserInfo';
import { PostTitleRow } from '../../parts/PostTitleRow';

type CommunityMainBestItemProps = {
  post: CommunityPostSummary;
  rank: number;
  height: number;
  onPress: () => void;
};

export const CommunityMainBestItem = ({
  post,
  rank,
  height,
  onPress,
}: CommunityMainBestItemProps) => (
  <Touchable
    label={`${rank}. ${post.title}`}
    onPress={onPress}
    style={({ pressed }) => [styles.item, { height }, pressed && styles.pressed]}
  >
    <Text size={14} lineHeight={18} weight="semibold" color="black-op-40" style={styles.rank}>
      {rank}
    </Text>
    <View style={styles.post}>
      <CommunityUserInfo.Horizontal
        gender={post.gender}
        nickname={post.nickname}
        personalityTypeTag={post.personalityTag}
        isShowAvatar={false}
      />
      <PostTitleRow post={post} />
    </View>
  </Touchable>
);

const styles = StyleSheet.create({
  item: { flexDirection: 'row', paddingVertical: 12, paddingHorizontal: 16 },
  pressed: { backgroundColor: MirvoColor.BlueGray },
  rank: { width: 24 },
  post: { flex: 1, gap: 4 },
});
