import { useFocusEffect } from 'expo-router';
import { useCallback, useRef, useState, type ReactNode, type Ref } from 'react';
import { Platform, StyleSheet, View, type FlatList, type FlatListProps } from 'react-native';
import type { SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';

import { NextPageFooter } from '@/ui/components/BasicFlatList';
import { SafeFlatList } from '@/ui/components/SafeFlatList';

import type { ChatChannel } from '../service/ChatChannel';
import { useChatListContext } from './chatListContext';
import { ChatListItem, type ChatListItemSlots } from './ChatListItem';
import { SwipeableRow, type SwipeAction } from './SwipeableRow';

type ListProps = FlatListProps<ChatChannel>;

type ChatListProps = Pick<ListProps, 'refreshControl' | 'onScroll'> & {
  ref?: Ref<FlatList<ChatChannel>>;
  itemSlots?: ChatListItemSlots;
  itemHeight?: number;
  itemWrapper?: (row: { children: ReactNode; item: ChatChannel }) => ReactNode;
  swipeActions?: readonly SwipeAction[];
  keyExtractor?: (channel: ChatChannel) => string;
  onPressItem?: (channel: ChatChannel) => void;
  /** Lets the app add or reorder rows. */
  injectChannelListData?: (channels: ChatChannel[]) => ChatChannel[];
  renderSkeleton?: () => ReactNode;
  renderEmpty?: () => ReactNode;
  renderError?: () => ReactNode;
};

const ROWS_AT_FIRST = 10;
const SCREENS_AHEAD = 4;

/** At most one row stands open, and none once the screen has lost the focus. */
function useOpenRow() {
  const rows = useRef(new Map<string, SwipeableMethods>());
  const openUrl = useRef<string>(undefined);
  const isSwiping = useRef(false);

  const closeRow = () => {
    if (openUrl.current !== undefined) rows.current.get(openUrl.current)?.close();
  };
  useFocusEffect(useCallback(() => closeRow, []));

  return {
    keepRow: (url: string) => (row: SwipeableMethods | null) => {
      if (row) rows.current.set(url, row);
      else rows.current.delete(url);
    },
    beginTouch: () => {
      isSwiping.current = false;
    },
    swipeRow: () => {
      isSwiping.current = true;
    },
    /** A mouse that lets go after a swipe clicks as well. */
    isPress: () => !isSwiping.current,
    openRow: (url: string) => {
      if (openUrl.current !== url) closeRow();
      openUrl.current = url;
    },
  };
}

export function ChatList({
  ref,
  itemSlots,
  itemHeight = 92,
  itemWrapper,
  swipeActions = [],
  refreshControl,
  keyExtractor = ({ url }) => url,
  onScroll,
  onPressItem,
  injectChannelListData,
  renderSkeleton,
  renderEmpty,
  renderError,
}: ChatListProps) {
  const list = useChatListContext();
  const { channels, isConnected, isConnectionError, isLoading, isInitialFetching } = list;
  const { keepRow, openRow, beginTouch, swipeRow, isPress } = useOpenRow();
  // Who has seen chats keeps seeing them while they are loaded anew.
  const [hasShownChannels, setHasShownChannels] = useState(false);
  if (channels.length > 0 && !hasShownChannels) setHasShownChannels(true);

  if (!hasShownChannels && list.isLoadingError) return renderError?.();
  if (!hasShownChannels && (!isConnected || isLoading || isInitialFetching)) {
    return renderSkeleton?.();
  }
  if (!isLoading && isConnectionError) return renderError?.();

  const renderRow = (item: ChatChannel) => {
    const row = (
      <ChatListItem
        item={item}
        slots={itemSlots}
        minHeight={itemHeight}
        onTouch={beginTouch}
        onPress={(channel) => {
          if (isPress()) onPressItem?.(channel);
        }}
      />
    );
    const content = itemWrapper ? itemWrapper({ children: row, item }) : row;
    if (swipeActions.length === 0) return <>{content}</>;
    return (
      <SwipeableRow
        ref={keepRow(item.url)}
        channel={item}
        actions={swipeActions}
        onSwipe={swipeRow}
        onOpen={() => openRow(item.url)}
      >
        {content}
      </SwipeableRow>
    );
  };

  return (
    <SafeFlatList
      ref={ref}
      data={injectChannelListData ? injectChannelListData(channels) : channels}
      keyExtractor={keyExtractor}
      renderItem={({ item }) => renderRow(item)}
      getItemLayout={(_, index) => ({ length: itemHeight, offset: itemHeight * index, index })}
      initialNumToRender={ROWS_AT_FIRST}
      onEndReachedThreshold={SCREENS_AHEAD}
      onEndReached={() => {
        if (!list.isFetchNextPageError) void list.fetchNextChannelList();
      }}
      refreshControl={refreshControl}
      onScroll={onScroll}
      contentContainerStyle={styles.content}
      ListEmptyComponent={<View style={styles.empty}>{renderEmpty?.()}</View>}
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
});
