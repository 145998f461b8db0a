import { useScrollToTop } from 'expo-router';
import { useRef, type ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { NextPageFooter } from '@/ui/components/BasicFlatList';
import { joinLists, type ListQuery, type QueryState } from '@/ui/components/queryState';
import { QueryView } from '@/ui/components/QueryView';
import { RefreshControl } from '@/ui/components/RefreshControl';
import { useRefreshControl } from '@/ui/hooks/useRefreshControl';

import { buildStickySections } from './buildStickySections';
import type { StickySection } from './buildStickySections';
import { openRatingTab } from './openRatingTab';
import { StationEmptyList } from './StationEmptyList';

type StationPageProps = {
  /** Of all sections. */
  queries: readonly QueryState[];
  skeleton: ReactNode;
  sections: readonly StickySection[];
  /** Said when no section is visible. */
  emptyDescription: string;
  refresh: () => Promise<unknown>;
};

/** One of the station's tabs. */
export function StationPage({ queries, skeleton, ...content }: StationPageProps) {
  const query = joinLists(
    queries,
    content.sections.some(({ visible }) => visible),
  );
  return (
    <QueryView query={query} skeleton={skeleton}>
      {() => <StationSections query={query} {...content} />}
    </QueryView>
  );
}

type StationSectionsProps = Omit<StationPageProps, 'queries' | 'skeleton'> & { query: ListQuery };

function StationSections({ query, sections, emptyDescription, refresh }: StationSectionsProps) {
  const page = useRef<ScrollView>(null);
  useScrollToTop(page);
  const { isRefreshing, handleRefresh } = useRefreshControl({ onRefetch: refresh, spinnerRest: 0 });
  const { children, stickyHeaderIndices } = buildStickySections(sections);
  const isEmpty = children.length === 0;
  return (
    <ScrollView
      ref={page}
      stickyHeaderIndices={stickyHeaderIndices}
      refreshControl={
        <RefreshControl refreshing={isRefreshing} onRefresh={() => void handleRefresh()} />
      }
      style={styles.page}
      contentContainerStyle={isEmpty && styles.empty}
    >
      {isEmpty ? (
        <StationEmptyList description={emptyDescription} onPress={openRatingTab} />
      ) : (
        children
      )}
      <NextPageFooter query={query} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, empty: { flexGrow: 1 } });
