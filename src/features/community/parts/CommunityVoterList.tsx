import { BottomSheetFlatList } from '@gorhom/bottom-sheet';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { CommunityVoterRecord } from '@/core/api/records/community';
import { ActivitySpinner } from '@/ui/components/ActivitySpinner';
import { NextPageFooter } from '@/ui/components/BasicFlatList';
import { loadNextPage, type ListQuery } from '@/ui/components/queryState';
import { QueryView } from '@/ui/components/QueryView';

import { CommunityVoterListItem } from './CommunityVoterListItem';

type CommunityVoterListProps = {
  voters: CommunityVoterRecord[];
  /** Where they come from. */
  query: ListQuery;
  onFriendRequest: (voter: CommunityVoterRecord) => void;
};

const spinner = (
  <View style={{ padding: 16 }}>
    <ActivitySpinner />
  </View>
);

/** Who voted for a post or a comment. Stands in a sheet. */
export function CommunityVoterList({ voters, query, onFriendRequest }: CommunityVoterListProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <QueryView query={query} skeleton={spinner}>
      {() => (
        <BottomSheetFlatList
          data={voters}
          keyExtractor={({ id }: CommunityVoterRecord) => String(id)}
          renderItem={({ item }: { item: CommunityVoterRecord }) => (
            <CommunityVoterListItem voter={item} isMine={item.isMe} onPress={onFriendRequest} />
          )}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={[styles.content, { paddingBottom: bottom + 16 }]}
          onEndReached={() => loadNextPage(query)}
          onEndReachedThreshold={0.5}
          ListFooterComponent={<NextPageFooter query={query} />}
        />
      )}
    </QueryView>
  );
}

const styles = StyleSheet.create({ content: { paddingHorizontal: 16 } });
