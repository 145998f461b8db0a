import { useState, type Ref } from 'react';
import { Platform, StyleSheet, View, type FlatList, type FlatListProps } from 'react-native';

import { USER_LIST_ITEM } from '@/people/cards/personCardSizes';
import { UserListItemSkeleton } from '@/people/cards/UserListItemSkeleton';
import { NextPageFooter } from '@/ui/components/BasicFlatList';
import { SafeFlatList } from '@/ui/components/SafeFlatList';

import { ChatServerError } from '../parts/ChatServerError';
import type { ChatChannel } from '../service/ChatChannel';
import { useChatListContext } from './chatListContext';
import { ChatListEmpty } from './ChatListEmpty';
import { ChatRow } from './ChatRow';
import { chooseListView } from './chooseListView';
import { SwipeableRow } from './SwipeableRow';
import { useOpenRow } from './useOpenRow';

type ChatListProps = {
  ref: Ref<FlatList<ChatChannel>>;
  refreshControl: FlatListProps<ChatChannel>['refreshControl'];
  onPress: (channel: ChatChannel) => void;
  onLeave: (channel: ChatChannel) => void;
};

const SCREENS_AHEAD = 4;

export function ChatList({ ref, refreshControl, onPress, onLeave }: ChatListProps) {
  const list = useChatListContext();
  const { keepRow, openRow, beginTouch, swipeRow, isPress } = useOpenRow();
  const [hasShownChats, setHasShownChats] = useState(false);
  if (list.channels.length > 0 && !hasShownChats) setHasShownChats(true);

  const view = chooseListView(list, hasShownChats);
  if (view === 'skeleton') return <UserListItemSkeleton containerStyle={styles.skeleton} />;
  if (view === 'failure') return <ChatServerError onRetry={list.retry} />;

  const renderRow = ({ item: channel }: { item: ChatChannel }) => (
    <SwipeableRow
      ref={keepRow(channel.url)}
      nickname={channel.partner.nickname ?? ''}
      onSwipe={swipeRow}
      onOpen={() => openRow(channel.url)}
      onLeave={() => onLeave(channel)}
    >
      <ChatRow
        channel={channel}
        onTouch={beginTouch}
        onPress={(event) => {
          if (isPress(event)) onPress(channel);
        }}
      />
    </SwipeableRow>
  );

  return (
    <SafeFlatList
      ref={ref}
      data={list.channels}
      keyExtractor={({ url }) => url}
      renderItem={renderRow}
      getItemLayout={(_, index) => ({
        length: USER_LIST_ITEM.HEIGHT,
        offset: USER_LIST_ITEM.HEIGHT * index,
        index,
      })}
      onEndReachedThreshold={SCREENS_AHEAD}
      onEndReached={() => {
        if (!list.isFetchNextPageError) void list.fetchNextChannelList();
      }}
      refreshControl={refreshControl}
      contentContainerStyle={styles.content}
      ListEmptyComponent={
        <View style={styles.empty}>
          <ChatListEmpty />
        </View>
      }
      ListFooterComponent={
        <NextPageFooter query={{ ...list, fetchNextPage: list.fetchNextChannelList }} />
      }
    />
  );
}

/** A browser would scroll along with a chat that moves up, away from what the user reads. */
const stayingPut = Platform.select<object>({ default: {}, web: { overflowAnchor: 'none' } });

const styles = StyleSheet.create({
  content: { flexGrow: 1, ...stayingPut },
  empty: { flex: 1 },
  skeleton: { paddingHorizontal: 16 },
});
