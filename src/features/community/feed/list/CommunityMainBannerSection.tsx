import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';

import type { CommunityPostSummary } from '@/core/api/records/community';
import { Text } from '@/ui/components/Text';
import { MirvoColor } from '@/ui/tokens/colors';

import { CommunityMainHangoutCard } from './CommunityMainHangoutCard';

type CommunityMainBannerSectionProps = {
  posts: readonly CommunityPostSummary[];
  onPostPress: (postId: number) => void;
};

/** People who would like to meet, side by side. */
export function CommunityMainBannerSection({
  posts,
  onPostPress,
}: CommunityMainBannerSectionProps) {
  const { t } = useTranslation();
  if (posts.length === 0) return null;
  return (
    <View style={styles.band}>
      <Text size={18} lineHeight={24} weight="semibold" role="heading" style={styles.heading}>
        {t('오프라인 약속.t')}
      </Text>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.cards}
      >
        {posts.map((post) => (
          <CommunityMainHangoutCard
            key={post.id}
            post={post}
            onPress={() => onPostPress(post.id)}
          />
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  band: { gap: 12, paddingVertical: 20, backgroundColor: MirvoColor.BlueGray },
  heading: { paddingHorizontal: 16 },
  cards: { gap: 8, paddingHorizontal: 16 },
});
