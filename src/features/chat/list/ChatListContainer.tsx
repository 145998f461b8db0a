import { useScrollToTop } from 'expo-router';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View, type FlatList } from 'react-native';

import { ScreenName } from '@/core/navigation/ScreenName';
import { safeRouter } from '@/core/navigation/safeRouter';
import { useSession } from '@/core/session';
import { RefreshControl } from '@/ui/components/RefreshControl';
import { useRefreshControl } from '@/ui/hooks/useRefreshControl';
import { useBottomSheet } from '@/ui/sheets';
import { MirvoColor } from '@/ui/tokens/colors';

import { PartnerLine } from '../leaving/PartnerLine';
import { useLeaveChannelBottomSheet } from '../leaving/useLeaveChannelBottomSheet';
import { calcRemainTime, isExpired, isHardDeleteStarted } from '../parts/remainTime';
import type { ChatChannel } from '../service/ChatChannel';
import { ChatList } from './ChatList';
import { ChatListCaption } from './ChatListCaption';
import { useChatListContext } from './chatListContext';
import { ChatTabHeader } from './ChatTabHeader';

/** A man who has let a connection end has nothing left to open in it. */
const isMissed = ({ state, data }: ChatChannel) =>
  state === 'connected' && isExpired(calcRemainTime(data?.expirationDate));

const openRoom = ({ url }: ChatChannel) =>
  safeRouter.navigate({ pathname: ScreenName.ChatRoomScreen, params: { chatRoomURI: url } });

export function ChatListContainer() {
  const { t } = useTranslation();
  const { gender } = useSession();
  const { open: openSheet } = useBottomSheet();
  const { disconnectChat, resetAndRefetchFirstPage } = useChatListContext();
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
      TitleComponent: <PartnerLine channel={channel} />,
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
        refreshControl={
          <RefreshControl refreshing={isRefreshing} onRefresh={() => void handleRefresh()} />
        }
        onPress={(channel) =>
          gender === 'M' && isMissed(channel) ? offerDeletion(channel) : openRoom(channel)
        }
        onLeave={(channel) => void leaveChannel({ channel })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: MirvoColor.White },
});
