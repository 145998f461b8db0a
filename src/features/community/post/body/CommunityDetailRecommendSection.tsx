import { Fragment } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import type { CommunityPostSummary } from '@/core/api/records/community';
import { CommunityMainPostItem } from '@/features/community/parts/CommunityMainPostItem';
import { Divider } from '@/ui/components/Divider';
import { Text } from '@/ui/components/Text';
import { MirvoColor } from '@/ui/tokens/colors';

type CommunityDetailRecommendSectionProps = {
  posts: readonly CommunityPostSummary[];
  onPostPress: (postId: number) => void;
};

export function CommunityDetailRecommendSection({
  posts,
  onPostPress,
}: CommunityDetailRecommendSectionProps) {
  const { t } = useTranslation();
  if (posts.length === 0) return null;
  return (
    <View style={styles.section}>
      <Divider weight={6} color={MirvoColor.BlueGray} />
      <Text size={18} lineHeight={24} weight="semibold" role="heading" style={styles.title}>
        {t('추천글.t')}
      </Text>
      {posts.map((post, index) => (
        <Fragment key={post.id}>
          {index > 0 && <Divider margin={16} />}
          <CommunityMainPostItem post={post} onPress={() => onPostPress(post.id)} />
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingTop: 16 },
  title: { paddingHorizontal: 16, paddingTop: 24, paddingBottom: 4 },
});
