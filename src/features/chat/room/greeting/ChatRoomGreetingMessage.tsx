import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { useMyProfile } from '@/core/session';
import { Typography } from '@/ui/components/Typography';

import { timeAgo } from '../../parts/dateTexts';
import { isHardDeleteStarted } from '../../parts/remainTime';
import type { ChatChannel } from '../../service/ChatChannel';
import type { ChatListMessage } from '../messages/listMessages';
import { useChatRoom } from '../state/useChatRoom';
import { ChatRoomGreetingGuide } from './ChatRoomGreetingGuide';
import { ChatRoomInterestMessageGroup } from './ChatRoomInterestMessageGroup';
import { usePartnerProfile } from './usePartnerProfile';

type ChatRoomGreetingMessageProps = {
  channel: ChatChannel;
  message: ChatListMessage;
};

/** Begins a chat: how the two have met, and what they could talk about. */
export function ChatRoomGreetingMessage({ channel, message }: ChatRoomGreetingMessageProps) {
  const { t } = useTranslation();
  const mine = useMyProfile().data?.data.profile.property;
  const partners = useChatRoom().chatProfile?.property;
  const { photo, openProfile } = usePartnerProfile();

  return (
    <View>
      <View style={styles.greeting}>
        <Typography variant="body1B" align="center">
          {channel.likeCategory === 'special_like'
            ? t('스파크로 친구가 되었어요.t')
            : t('반가운 인사로 대화를 시작해 보세요.t')}
        </Typography>
        {isHardDeleteStarted() && <ChatRoomGreetingGuide />}
        <Typography variant="caption1M" color="black-op-40">
          {timeAgo(message.createdAt)}
        </Typography>
      </View>
      <ChatRoomInterestMessageGroup
        interests={{ me: mine?.interests ?? [], user: partners?.interest ?? [] }}
        avoids={{ me: mine?.avoid ?? [], user: partners?.avoid ?? [] }}
        targetProfileImageUrl={photo}
        onClickProfile={openProfile}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  greeting: { alignItems: 'center', gap: 4, marginVertical: 24 },
});
