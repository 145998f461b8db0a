import { useEffect, useRef } from 'react';
import { StyleSheet, View, type FlatList } from 'react-native';

import { SafeFlatList } from '@/ui/components/SafeFlatList';
import { StatusView } from '@/ui/components/StatusView';

import { useChat } from '../../connection/useChat';
import { ChatRoomGreetingMessage } from '../greeting/ChatRoomGreetingMessage';
import { ChatRoomMessageAvatar } from '../greeting/ChatRoomMessageAvatar';
import { EndNotice } from '../notices/EndNotice';
import { useChatRoom } from '../state/useChatRoom';
import { useUnsentMessages } from '../writing/unsentMessages';
import { ChatRoomHardDeleteNotice } from './ChatRoomHardDeleteNotice';
import { groupMessages } from './groupMessages';
import { findNeighbours, type ChatListMessage } from './listMessages';
import { MessageRow } from './MessageRow';
import { OlderMessages } from './OlderMessages';
import { useHardDeleteInjector } from './useHardDeleteInjector';
import type { RoomMessages } from './useRoomMessages';

/** A message keeps its place in the list while the service takes it. */
const keyOf = ({ id, requestId = id }: ChatListMessage) => requestId;

const spokenTypes: readonly string[] = ['body', 'special'];

/** Who reads older messages stays where they are; who is this close to the end follows new ones. */
const staysInPlace = { minIndexForVisible: 0, autoscrollToTopThreshold: 80 };

/** After writing, people want to see what they wrote. */
function useShowOwnMessage(newestOwnKey: string | undefined) {
  const list = useRef<FlatList<ChatListMessage>>(null);
  useEffect(() => {
    if (newestOwnKey) list.current?.scrollToOffset({ offset: 0, animated: true });
  }, [newestOwnKey]);
  return list;
}

type MessageListProps = {
  history: RoomMessages;
  /** How much of the top lies under something else; the oldest messages can be scrolled out of there. */
  coveredHeight: number;
};

/** The messages of an open chat, the newest at the bottom. */
export function MessageList({ history, coveredHeight }: MessageListProps) {
  const { userId } = useChat();
  const { channel, channelUrl, chatProfile } = useChatRoom();
  const { messages, isAllMessagesLoaded } = history;
  const unsentMessages = useUnsentMessages(channelUrl, messages);
  const completeHistory = useHardDeleteInjector(channel);

  const groupedMessages = groupMessages([...unsentMessages, ...messages], userId);
  const newest = groupedMessages[0];
  const list = useShowOwnMessage(newest?.isMy ? keyOf(newest) : undefined);
  const items = completeHistory(groupedMessages, { channel, isAllMessagesLoaded, userId });

  if (history.isError) return <StatusView.NetworkError onRetry={() => void history.refetch()} />;
  if (items.length === 0) return <View style={styles.fill} />;

  const renderItem = ({ item, index }: { item: ChatListMessage; index: number }) => {
    const { type, isMy, content } = item;
    if (type === 'deletedNotice') return <ChatRoomHardDeleteNotice />;
    if (type === 'open' && isMy && channel) {
      return <ChatRoomGreetingMessage channel={channel} message={item} />;
    }
    if (!spokenTypes.includes(type) || !content) return null;
    return (
      <MessageRow
        item={item}
        neighbours={findNeighbours(items, index)}
        avatar={chatProfile && !isMy && <ChatRoomMessageAvatar />}
      />
    );
  };

  return (
    <SafeFlatList
      ref={list}
      inverted
      data={items}
      keyExtractor={keyOf}
      renderItem={renderItem}
      ListHeaderComponent={EndNotice}
      ListFooterComponent={<OlderMessages {...history} />}
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
      bounces={false}
      maintainVisibleContentPosition={staysInPlace}
      onEndReached={() => {
        if (!history.isNextMessageError) void history.loadMoreMessages();
      }}
      onEndReachedThreshold={12}
      style={styles.fill}
      contentContainerStyle={[styles.content, { paddingBottom: 16 + coveredHeight }]}
    />
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { paddingHorizontal: 16 },
});
