import { StyleSheet, View } from 'react-native';

import { MirvoColor } from '@/ui/tokens/colors';

import { ChatRoomCover, type SendBirdChatChannel } from '../engine';
import { ChatProgressProfileAvatar } from '../parts/avatar/ChatProgressProfileAvatar';
import { ChatRoomAvatarBelow } from './ChatRoomAvatarBelow';
import { ChatRoomFooter } from './ChatRoomFooter';

type ChatRoomCoverViewProps = { channel?: SendBirdChatChannel; source?: string };

/** Lies over a chat until one of the two opens it. */
export const ChatRoomCoverView = ({ channel, source }: ChatRoomCoverViewProps) => (
  <View style={styles.cover}>
    <ChatRoomCover
      slots={{
        avatar: () =>
          channel && (
            <ChatProgressProfileAvatar channel={channel} size={128} borderWidth={7} isCoverMode />
          ),
        avatarBelow: () =>
          channel && <ChatRoomAvatarBelow channel={channel} containerStyle={styles.below} />,
        footer: () =>
          channel && (
            <ChatRoomFooter channel={channel} source={source} containerStyle={styles.footer} />
          ),
      }}
    />
  </View>
);

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, zIndex: 1, backgroundColor: MirvoColor.White },
  below: { marginTop: 8 },
  footer: { marginBottom: 8 },
});
