import { BottomSheetFlatList } from '@gorhom/bottom-sheet';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { CommunityVoterRecord } from '@/core/api/records/community';
import { ActivitySpinner } from '@/ui/components/ActivitySpinner';

import { CommunityVoterListItem } from './CommunityVoterListItem';

type CommunityVoterListProps = {
  voters: CommunityVoterRecord[];
  onFriendRequest: (voter: CommunityVoterRecord) => void;
  onEndReached?: () => void;
  isLoading?: boolean;
  isFetchingNextPage?: boolean;
};

const spinner = (
  <View style={{ padding: 16 }}>
    <ActivitySpinner />
  </View>
);

/** Who voted for a post or a comment. Stands in a sheet. */
export function CommunityVoterList({
  voters,
  onFriendRequest,
  onEndReached,
  isLoading = false,
  isFetchingNextPage = false,
}: CommunityVoterListProps) {
  const { bottom } = useSafeAreaInsets();
  if (isLoading) return spinner;
  return (
    <BottomSheetFlatList
      data={voters}
      keyExtractor={({ id }: CommunityVoterRecord) => String(id)}
      renderItem={({ item }: { item: CommunityVoterRecord }) => (
        <CommunityVoterListItem voter={item} isMine={item.isMe} onPress={onFriendRequest} />
      )}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.content, { paddingBottom: bottom + 16 }]}
      onEndReached={onEndReached}
      onEndReachedThreshold={0.5}
      ListFooterComponent={isFetchingNextPage ? spinner : undefined}
    />
  );
}

const styles = StyleSheet.create({ content: { paddingHorizontal: 16 } });
