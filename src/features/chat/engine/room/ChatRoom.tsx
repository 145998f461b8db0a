import { useEffect, useRef, type ReactElement, type ReactNode } from 'react';
import {
  StyleSheet,
  View,
  type FlatList,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';

import { SafeFlatList } from '@/ui/components/SafeFlatList';

import type { SendBirdChatChannel } from '../client/SendBirdChatChannel';
import { useChatGlobalContext } from '../global/useChatGlobalContext';
import { ChatMessageFooter } from './ChatMessageFooter';
import type { NoticeDecision, NoticeRules } from './decideNotice';
import type { GroupedChatMessage } from './groupMessages';
import { findNeighbours, type ChatListMessage, type Neighbours } from './listMessages';
import { MessageRow } from './MessageRow';
import { useChatRoom, type ChatRoomState } from './useChatRoom';
import { useChatRoomEventHandler } from './useChatRoomEventHandler';
import { useChatRoomMessageList } from './useChatRoomMessageList';
import { useChatRoomMessageRead } from './useChatRoomMessageRead';
import { useChatRoomNotice } from './useChatRoomNotice';
import { useMessageCountReport } from './useMessageCountReport';

export type InjectionContext = {
  channel?: SendBirdChatChannel;
  isAllMessagesLoaded: boolean;
  userId?: string;
};

type ChatRoomProps = {
  noticeRules?: NoticeRules;
  /** Stands under the newest message. */
  renderNoticeComponent?: (decision: NoticeDecision) => ReactElement | null;
  /** Takes the place of the entry's own drawing; nothing keeps that. */
  renderAlteredMessage?: (
    item: ChatListMessage,
    index: number,
    neighbours: Neighbours,
  ) => ReactNode;
  renderMessageAvatar?: (of: Pick<ChatRoomState, 'chatProfile'>) => ReactNode;
  onListScroll?: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
  /** Gives the entries to show, newest first. */
  injectMessages?: (
    messages: readonly GroupedChatMessage[],
    context: InjectionContext,
  ) => readonly ChatListMessage[];
};

const drawnTypes: readonly string[] = ['body', 'special'];

/** Who reads older messages stays where they are; who is this close to the end follows new ones. */
const staysInPlace = { minIndexForVisible: 0, autoscrollToTopThreshold: 80 };

/** After writing, people want to see what they wrote. */
function useShowOwnMessage(newestOwnId: string | undefined) {
  const list = useRef<FlatList<ChatListMessage>>(null);
  useEffect(() => {
    if (newestOwnId) list.current?.scrollToOffset({ offset: 0, animated: true });
  }, [newestOwnId]);
  return list;
}

/** The messages of an open chat, the newest at the bottom. */
export function ChatRoom({
  noticeRules,
  renderNoticeComponent,
  renderAlteredMessage,
  renderMessageAvatar,
  onListScroll,
  injectMessages,
}: ChatRoomProps) {
  const { userId } = useChatGlobalContext();
  const { channel, chatProfile, isRefetchingConnection } = useChatRoom();
  const {
    messages,
    groupedMessages,
    isFetchingNextMessage,
    isAllMessagesLoaded,
    loadMoreMessages,
  } = useChatRoomMessageList();
  const notice = useChatRoomNotice({ rules: noticeRules });
  useChatRoomEventHandler();
  useChatRoomMessageRead();
  useMessageCountReport(messages);

  const newest = groupedMessages[0];
  const list = useShowOwnMessage(newest?.isMy ? newest.id : undefined);

  const items =
    injectMessages?.(groupedMessages, { channel, isAllMessagesLoaded, userId }) ?? groupedMessages;
  if (items.length === 0) return <View style={styles.fill} />;

  const renderItem = ({ item, index }: { item: ChatListMessage; index: number }) => {
    const neighbours = findNeighbours(items, index);
    const altered = renderAlteredMessage?.(item, index, neighbours);
    if (altered) return <>{altered}</>;
    if (!drawnTypes.includes(item.type) || !item.content) return null;
    const avatar = chatProfile && !item.isMy && renderMessageAvatar?.({ chatProfile });
    return <MessageRow item={item} neighbours={neighbours} avatar={avatar} />;
  };

  return (
    <SafeFlatList
      ref={list}
      inverted
      data={items}
      keyExtractor={({ id }) => id}
      renderItem={renderItem}
      ListHeaderComponent={isRefetchingConnection ? null : renderNoticeComponent?.(notice)}
      ListFooterComponent={isFetchingNextMessage ? ChatMessageFooter : null}
      onScroll={onListScroll}
      scrollEventThrottle={32}
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
      bounces={false}
      maintainVisibleContentPosition={staysInPlace}
      onEndReached={() => void loadMoreMessages()}
      onEndReachedThreshold={12}
      style={styles.fill}
      contentContainerStyle={styles.content}
    />
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { paddingHorizontal: 16, paddingBottom: 16 },
});
