import { useEffect, useRef, type ReactElement, type ReactNode } from 'react';
import {
  StyleSheet,
  View,
  type FlatList,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';

import { SafeFlatList } from '@/ui/components/SafeFlatList';
import { StatusView } from '@/ui/components/StatusView';

import type { SendBirdChatChannel } from '../client/SendBirdChatChannel';
import { useChatGlobalContext } from '../global/useChatGlobalContext';
import { OlderMessages } from './OlderMessages';
import type { NoticeDecision, NoticeRules } from './decideNotice';
import { groupMessages, type GroupedChatMessage } from './groupMessages';
import { findNeighbours, type ChatListMessage, type Neighbours } from './listMessages';
import { MessageRow } from './MessageRow';
import { useChatRoom, type ChatRoomState } from './useChatRoom';
import { useChatRoomEventHandler } from './useChatRoomEventHandler';
import { useChatRoomMessageList } from './useChatRoomMessageList';
import { useChatRoomMessageRead } from './useChatRoomMessageRead';
import { useChatRoomNotice } from './useChatRoomNotice';
import { useMessageCountReport } from './useMessageCountReport';
import { useUnsentMessages } from './useUnsentMessages';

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

/** A message keeps its place in the list while the service takes it. */
const keyOf = ({ id, requestId = id }: ChatListMessage) => requestId;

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
  const { channel, channelUrl, chatProfile, isRefetchingConnection } = useChatRoom();
  const { messages, isAllMessagesLoaded, ...history } = useChatRoomMessageList();
  const unsentMessages = useUnsentMessages(channelUrl, messages);
  const groupedMessages = groupMessages([...unsentMessages, ...messages], userId);
  const notice = useChatRoomNotice({ rules: noticeRules });
  useChatRoomEventHandler();
  useChatRoomMessageRead();
  useMessageCountReport(messages);

  const newest = groupedMessages[0];
  const list = useShowOwnMessage(newest?.isMy ? keyOf(newest) : undefined);

  const items =
    injectMessages?.(groupedMessages, { channel, isAllMessagesLoaded, userId }) ?? groupedMessages;
  if (history.isError) {
    return <StatusView.NetworkError onRetry={() => void history.refetch()} />;
  }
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
      keyExtractor={keyOf}
      renderItem={renderItem}
      ListHeaderComponent={isRefetchingConnection ? null : renderNoticeComponent?.(notice)}
      ListFooterComponent={<OlderMessages {...history} />}
      onScroll={onListScroll}
      scrollEventThrottle={32}
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
      bounces={false}
      maintainVisibleContentPosition={staysInPlace}
      onEndReached={() => {
        if (!history.isNextMessageError) void history.loadMoreMessages();
      }}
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
