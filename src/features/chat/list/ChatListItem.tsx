import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import type { ChatChannel } from '../service/ChatChannel';

type Slot = (channel: ChatChannel) => ReactNode;

/** What the app puts into a row. */
export type ChatListItemSlots = { left?: Slot; name?: Slot; content?: Slot; badge?: Slot };

type ChatListItemProps = {
  item: ChatChannel;
  slots?: ChatListItemSlots;
  minHeight: number;
  /** A finger or mouse has come down; browsers tell of a press a moment later, maybe amid a swipe. */
  onTouch?: () => void;
  onPress?: (channel: ChatChannel) => void;
  /** Takes the place of the name and the content below it. */
  renderBodySlot?: () => ReactNode;
};

/**
 * Opens a chat, so it is a link; that also lets a slot hold a button, which browsers forbid in another
 * one. It has no label of its own: a screen reader reads out what the slots show.
 */
export const ChatListItem = ({
  item,
  slots = {},
  minHeight,
  onTouch,
  onPress,
  renderBodySlot,
}: ChatListItemProps) => (
  <Pressable
    role="link"
    style={[styles.row, { minHeight }]}
    onStartShouldSetResponderCapture={() => {
      onTouch?.();
      return false;
    }}
    onPress={() => onPress?.(item)}
  >
    {slots.left?.(item)}
    {renderBodySlot?.() ?? (
      <View style={styles.body}>
        {slots.name?.(item)}
        {slots.content?.(item)}
      </View>
    )}
    {slots.badge?.(item)}
  </Pressable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16 },
  body: { flex: 1 },
});
