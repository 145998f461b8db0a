import { useScrollToTop } from 'expo-router';
import { useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { RefreshControl } from '@/ui/components/RefreshControl';

import { buildStickySections } from '../../handlers/buildStickySections';
import type { StickySection } from '../../handlers/buildStickySections';
import { useStationPullToRefresh } from '../../lists/useStationPullToRefresh';
import { openRatingTab } from './openRatingTab';
import { StationEmptyList } from './StationEmptyList';

type StationPageProps = {
  sections: readonly StickySection[];
  /** Said when no section is visible. */
  emptyDescription: string;
  refresh: () => Promise<unknown>;
};

/** One of the station's tabs. */
export function StationPage({ sections, emptyDescription, refresh }: StationPageProps) {
  const page = useRef<ScrollView>(null);
  useScrollToTop(page);
  const { isRefreshing, onRefresh } = useStationPullToRefresh(refresh);
  const { children, stickyHeaderIndices } = buildStickySections(sections);
  const isEmpty = children.length === 0;
  return (
    <ScrollView
      ref={page}
      stickyHeaderIndices={stickyHeaderIndices}
      refreshControl={
        <RefreshControl refreshing={isRefreshing} onRefresh={() => void onRefresh()} />
      }
      style={styles.page}
      contentContainerStyle={isEmpty && styles.empty}
    >
      {isEmpty ? (
        <StationEmptyList description={emptyDescription} onPress={openRatingTab} />
      ) : (
        children
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, empty: { flexGrow: 1 } });
