import { useScrollToTop } from 'expo-router';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View, type FlatList } from 'react-native';

import { ScreenName } from '@/core/navigation/ScreenName';
import { safeRouter } from '@/core/navigation/safeRouter';
import { useSession } from '@/core/session';
import { USER_LIST_ITEM } from '@/people/cards/personCardSizes';
import { UserListItemSkeleton } from '@/people/cards/UserListItemSkeleton';
import { NumberBadge } from '@/ui/components/inline/NumberBadge';
import { RefreshControl } from '@/ui/components/RefreshControl';
import { Typography } from '@/ui/components/Typography';
import { useRefreshControl } from '@/ui/hooks/useRefreshControl';
import { useBottomSheet } from '@/ui/sheets';
import { MirvoColor } from '@/ui/tokens/colors';

import { ChatList } from './ChatList';
import { useChatChannels } from '../cache/useChatChannels';
import { useChatListContext } from './chatListContext';
import { type ChatListItemSlots } from './ChatListItem';
import { type ChatChannel } from '../service/ChatChannel';
import { ChatProgressProfileAvatar } from '../parts/avatar/ChatProgressProfileAvatar';
import { calcRemainTime, isExpired, isHardDeleteStarted } from '../parts/remainTime';
import { ChatListCaption } from './ChatListCaption';
import { ChatListContentSlot } from './ChatListContentSlot';
import { ChatListEmpty } from './ChatListEmpty';
import { ChatListNicknameSlot } from './ChatListNicknameSlot';
import { ChatServerError } from '../parts/ChatServerError';
import { ChatTabHeader } from './ChatTabHeader';
import { useLeaveChannelBottomSheet } from '../leaving/useLeaveChannelBottomSheet';

const itemSlots: ChatListItemSlots = {
  left: (channel) => (
    <ChatProgressProfileAvatar
      channel={channel}
      size={USER_LIST_ITEM.PROFILE_IMAGE_SIZE}
      borderWidth={4}
      containerStyle={styles.avatar}
    />
  ),
  name: (channel) => <ChatListNicknameSlot channel={channel} />,
  content: (channel) => <ChatListContentSlot channel={channel} />,
  badge: ({ unreadMessageCount }) =>
    unreadMessageCount > 0 && (
      <View style={styles.badge}>
        <NumberBadge count={unreadMessageCount} size="large" />
      </View>
    ),
};

/** A man who has let a connection end has nothing left to open in it. */
const isMissed = ({ state, data }: ChatChannel) =>
  state === 'connected' && isExpired(calcRemainTime(data?.expirationDate));

const openRoom = ({ url }: ChatChannel) =>
  safeRouter.navigate({ pathname: ScreenName.ChatRoomScreen, params: { chatRoomURI: url } });

export function ChatListContainer() {
  const { t } = useTranslation();
  const { gender } = useSession();
  const { open: openSheet } = useBottomSheet();
  const { retry, disconnectChat } = useChatListContext();
  const { resetAndRefetchFirstPage } = useChatChannels(false);
  const { leaveChannel } = useLeaveChannelBottomSheet();
  const list = useRef<FlatList<ChatChannel>>(null);
  useScrollToTop(list);

  const { isRefreshing, handleRefresh } = useRefreshControl({
    // The list then stays as it is.
    onRefetch: () => resetAndRefetchFirstPage().catch(() => undefined),
  });

  const disconnect = useEffectEvent(() => disconnectChat());
  useEffect(() => () => disconnect(), []);

  const offerDeletion = (channel: ChatChannel) =>
    openSheet({
      title: t('연결 종료된 친구를 삭제할까요?.t'),
      primaryButton: {
        label: t('삭제하기.t'),
        onPress: async () => {
          await leaveChannel({ channel, skipBottomSheet: true });
          return true;
        },
      },
    });

  return (
    <View style={styles.screen}>
      <ChatTabHeader onPress={() => list.current?.scrollToIndex({ index: 0, animated: true })} />
      {!isHardDeleteStarted() && <ChatListCaption />}
      <ChatList
        ref={list}
        itemHeight={USER_LIST_ITEM.HEIGHT}
        itemSlots={itemSlots}
        swipeActions={[
          {
            label: t('나가기.t'),
            content: (
              <Typography variant="bigBody3M" color="white">
                {t('나가기.t')}
              </Typography>
            ),
            backgroundColor: MirvoColor.NotiRed,
            onPress: (channel) => void leaveChannel({ channel }),
          },
        ]}
        refreshControl={
          <RefreshControl refreshing={isRefreshing} onRefresh={() => void handleRefresh()} />
        }
        onPressItem={(channel) =>
          gender === 'M' && isMissed(channel) ? offerDeletion(channel) : openRoom(channel)
        }
        renderSkeleton={() => <UserListItemSkeleton containerStyle={styles.skeleton} />}
        renderEmpty={() => <ChatListEmpty />}
        renderError={() => <ChatServerError onRetry={retry} />}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: MirvoColor.White },
  avatar: { marginRight: 12 },
  badge: { marginLeft: 12 },
  skeleton: { paddingHorizontal: 16 },
});
