import { ScrollView, StyleSheet, View } from 'react-native';

import { MirvoColor } from '@/ui/tokens/colors';

import { ChatProgressProfileAvatar } from '../../parts/avatar/ChatProgressProfileAvatar';
import type { ChatChannel } from '../../service/ChatChannel';
import { ChatRoomAvatarBelow } from './ChatRoomAvatarBelow';
import { ChatRoomFooter } from './ChatRoomFooter';

type ChatRoomCoverViewProps = { channel: ChatChannel; source?: string };

/** Lies over a chat until one of the two opens it. */
export function ChatRoomCoverView({ channel, source }: ChatRoomCoverViewProps) {
  return (
    <View style={styles.cover}>
      <ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        <ChatProgressProfileAvatar channel={channel} size={128} borderWidth={7} isCoverMode />
        <ChatRoomAvatarBelow channel={channel} />
      </ScrollView>
      <View style={styles.footer}>
        <ChatRoomFooter channel={channel} source={source} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, zIndex: 1, backgroundColor: MirvoColor.White },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 24,
  },
  footer: { paddingHorizontal: 16, marginBottom: 8 },
});
