import { useScrollToTop } from 'expo-router';
import { useRef, type ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import type { DataQuery } from '@/ui/components/queryState';
import { QueryView } from '@/ui/components/QueryView';
import { RefreshControl } from '@/ui/components/RefreshControl';

import { buildStickySections } from './buildStickySections';
import type { StickySection } from './buildStickySections';
import { useStationPullToRefresh } from '../../lists/useStationPullToRefresh';
import { openRatingTab } from './openRatingTab';
import { StationEmptyList } from './StationEmptyList';

type StationPageProps = {
  /** Of all sections. */
  query: DataQuery<unknown>;
  skeleton: ReactNode;
  sections: readonly StickySection[];
  /** Said when no section is visible. */
  emptyDescription: string;
  refresh: () => Promise<unknown>;
};

/** One of the station's tabs. */
export const StationPage = ({ query, skeleton, ...content }: StationPageProps) => (
  <QueryView query={query} skeleton={skeleton}>
    {() => <StationSections {...content} />}
  </QueryView>
);

type StationSectionsProps = Omit<StationPageProps, 'query' | 'skeleton'>;

function StationSections({ sections, emptyDescription, refresh }: StationSectionsProps) {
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
