import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';

import { onSeenLayout } from '@/platform/seenLayout';
import { Divider } from '@/ui/components/Divider';
import { MirvoColor } from '@/ui/tokens/colors';

import { useCommunityMainContext } from '../main/CommunityMainProvider';
import { CommunityBdsmBanner } from './CommunityBdsmBanner';
import { CommunityMainBestSection } from './CommunityMainBestSection';
import { CommunityMainSectionTitle } from './CommunityMainSectionTitle';
import type { useCommunityMainTabData } from './useCommunityMainTabData';

type FeedHeaderProps = {
  data: ReturnType<typeof useCommunityMainTabData>;
  isStaleRefreshing: boolean;
  showAdBanner: boolean;
  onHeight: (height: number) => void;
};

/** What stands above a category's latest posts. */
export function FeedHeader({ data, isStaleRefreshing, showAdBanner, onHeight }: FeedHeaderProps) {
  const { t } = useTranslation();
  const { handlePostPress, handleOpenBestScreen } = useCommunityMainContext();
  const { bestPosts, hasNoBest, handleBestRetry } = data;
  const isLoading = data.isBestLoading || isStaleRefreshing;
  const hasBestSection = isLoading || hasNoBest || bestPosts.length > 0;
  return (
    <View onLayout={onSeenLayout(({ height }) => onHeight(height))}>
      {hasBestSection && (
        <CommunityMainBestSection
          posts={bestPosts}
          isLoading={isLoading}
          isError={hasNoBest}
          onRetry={() => void handleBestRetry().catch(() => undefined)}
          onPostPress={handlePostPress}
          onSeeAllPress={handleOpenBestScreen}
        />
      )}
      <View style={styles.boundary}>
        {showAdBanner ? (
          <CommunityBdsmBanner />
        ) : (
          hasBestSection && <Divider weight={6} color={MirvoColor.BlueGray} />
        )}
      </View>
      <CommunityMainSectionTitle title={t('최신글.t')} />
    </View>
  );
}

const styles = StyleSheet.create({ boundary: { paddingTop: 16, paddingBottom: 24 } });
