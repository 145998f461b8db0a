import { StyleSheet, View, type GestureResponderEvent } from 'react-native';

import { USER_LIST_ITEM } from '@/people/cards/personCardSizes';
import { Pressable } from '@/platform/pressable';
import { InlineNumberBadge } from '@/ui/components/InlineNumberBadge';
import { Typography } from '@/ui/components/Typography';

import { ChatProgressProfileAvatar } from '../parts/avatar/ChatProgressProfileAvatar';
import type { ChatChannel } from '../service/ChatChannel';
import { ChatStatusLine } from './ChatStatusLine';

type ChatRowProps = {
  channel: ChatChannel;
  /** A finger or mouse has come down; browsers tell of a press a moment later, maybe amid a swipe. */
  onTouch: () => void;
  onPress: (event: GestureResponderEvent) => void;
};

/**
 * Opens a chat, so it is a link; that also lets it hold a button, which browsers forbid in another one.
 * It has no label of its own: a screen reader reads out what it shows.
 */
export const ChatRow = ({ channel, onTouch, onPress }: ChatRowProps) => (
  <Pressable
    role="link"
    style={styles.row}
    onStartShouldSetResponderCapture={() => {
      onTouch();
      return false;
    }}
    onPress={onPress}
  >
    <ChatProgressProfileAvatar
      channel={channel}
      size={USER_LIST_ITEM.PROFILE_IMAGE_SIZE}
      borderWidth={4}
      containerStyle={styles.avatar}
    />
    <View style={styles.body}>
      <Typography variant="bigBody1B" numberOfLines={1}>
        {channel.partner.nickname}
      </Typography>
      <ChatStatusLine channel={channel} />
    </View>
    {channel.unreadMessageCount > 0 && (
      <View style={styles.badge}>
        <InlineNumberBadge count={channel.unreadMessageCount} size="large" />
      </View>
    )}
  </Pressable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: USER_LIST_ITEM.HEIGHT,
    paddingHorizontal: 16,
    outlineOffset: -2,
  },
  avatar: { marginRight: 12 },
  body: { flex: 1 },
  badge: { marginLeft: 12 },
});
