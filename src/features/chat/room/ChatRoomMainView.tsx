import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/ui/icons/Icon';
import { MirvoColor } from '@/ui/tokens/colors';

import { ChatRoom, ChatSendField, type ChatListMessage, type SendBirdChatChannel } from '../engine';
import { ConnectionRewardType } from '../engine/room/connectionTypes';
import { ChatRoomGreetingMessage } from '../parts/greeting/ChatRoomGreetingMessage';
import { ChatRoomMessageAvatar } from '../parts/greeting/ChatRoomMessageAvatar';
import { ChatRoomNoticeLeave } from '../parts/notices/ChatRoomNoticeLeave';
import { ChatRoomNoticeLeaveWithoutChatReward } from '../parts/notices/ChatRoomNoticeLeaveWithoutChatReward';
import { ChatRoomNoticeLongNoChatReward } from '../parts/notices/ChatRoomNoticeLongNoChatReward';
import { ChatRoomNoticeMaliceUserReward } from '../parts/notices/ChatRoomNoticeMaliceUserReward';
import { NotificationPermissionGuideCardChatRoom } from '../parts/notices/NotificationPermissionGuideCardChatRoom';
import type { OpenProfile } from '../parts/openProfile';
import { ChatRoomHardDeleteNotice } from './ChatRoomHardDeleteNotice';
import { useHardDeleteInjector } from './useHardDeleteInjector';

type ChatRoomMainViewProps = {
  channel?: SendBirdChatChannel;
  isDisconnected: boolean;
  onGoToUserProfileScreen: OpenProfile;
};

const rewardNotices: Partial<Record<string, ReactElement>> = {
  [ConnectionRewardType.MALICE_USER_REWARD]: <ChatRoomNoticeMaliceUserReward />,
  [ConnectionRewardType.LEAVE_WITHOUT_CHAT_REWARD]: <ChatRoomNoticeLeaveWithoutChatReward />,
  [ConnectionRewardType.LONG_NO_CHAT_REWARD]: <ChatRoomNoticeLongNoChatReward />,
};

/** A chat's messages, and where the user writes the next one. */
export function ChatRoomMainView({
  channel,
  isDisconnected,
  onGoToUserProfileScreen,
}: ChatRoomMainViewProps) {
  const injectMessages = useHardDeleteInjector(channel);

  const drawSpecialMessage = (message: ChatListMessage) => {
    if (message.type === 'deletedNotice') return <ChatRoomHardDeleteNotice />;
    if (message.type !== 'open' || !message.isMy || !channel) return null;
    return (
      <ChatRoomGreetingMessage
        channel={channel}
        message={message}
        onPress={onGoToUserProfileScreen}
      />
    );
  };

  const drawNotice = (rewardType?: string) => {
    if (rewardType !== undefined) return rewardNotices[rewardType] ?? null;
    return isDisconnected ? <ChatRoomNoticeLeave /> : null;
  };

  return (
    <View style={styles.view}>
      <NotificationPermissionGuideCardChatRoom />
      <ChatRoom
        renderMessageAvatar={() => <ChatRoomMessageAvatar onPress={onGoToUserProfileScreen} />}
        renderAlteredMessage={drawSpecialMessage}
        renderNoticeComponent={({ flags }) => drawNotice(flags.rewardType)}
        injectMessages={injectMessages}
      />
      <ChatSendField
        renderSendIcon={(disabled) => (
          <Icon
            name="ChatInputSend"
            color={disabled ? MirvoColor.BlackOp20 : MirvoColor.MirvoPurple}
          />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({ view: { flex: 1 } });
