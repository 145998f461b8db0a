import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';

import type { CommunityPostSummary } from '@/core/api/records/community';
import { StatusView } from '@/ui/components/StatusView';
import { Touchable } from '@/ui/components/Touchable';
import { RightThinOutlinedIcon } from '@/ui/icons';
import { MirvoColor } from '@/ui/tokens/colors';

import { CommunityMainBestItem } from './CommunityMainBestItem';
import { CommunityMainBestSkeleton } from './CommunityMainBestSkeleton';
import { CommunityMainSectionTitle } from './CommunityMainSectionTitle';

const ROW_HEIGHT = 70;

type CommunityMainBestSectionProps = {
  posts: readonly CommunityPostSummary[];
  isLoading: boolean;
  isError: boolean;
  onRetry: () => void;
  onPostPress: (postId: number) => void;
  onSeeAllPress: () => void;
};

function BestPosts({
  posts,
  isLoading,
  isError,
  onRetry,
  onPostPress,
}: Omit<CommunityMainBestSectionProps, 'onSeeAllPress'>) {
  if (isLoading) return <CommunityMainBestSkeleton height={ROW_HEIGHT} />;
  if (isError) return <StatusView.NetworkError onRetry={onRetry} />;
  return posts.map((post, index) => (
    <CommunityMainBestItem
      key={post.id}
      post={post}
      rank={index + 1}
      height={ROW_HEIGHT}
      onPress={() => onPostPress(post.id)}
    />
  ));
}

export function CommunityMainBestSection({
  onSeeAllPress,
  ...posts
}: CommunityMainBestSectionProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.section}>
      <CommunityMainSectionTitle
        title={t('BEST 글.t')}
        right={
          <Touchable
            label={t('더 보기.t')}
            hitSlop={{ top: 10, right: 10, bottom: 10, left: 40 }}
            onPress={onSeeAllPress}
          >
            <RightThinOutlinedIcon width={16} height={16} color={MirvoColor.BlackOp20} />
          </Touchable>
        }
      />
      <BestPosts {...posts} />
    </View>
  );
}

const styles = StyleSheet.create({ section: { paddingTop: 20 } });
