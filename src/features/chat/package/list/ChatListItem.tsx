import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/ui/components/Touchable';

import type { SendBirdChatChannel } from '../client/SendBirdChatChannel';

type Slot = (channel: SendBirdChatChannel) => ReactNode;

/** What the app puts into a row. */
export type ChatListItemSlots = { left?: Slot; name?: Slot; content?: Slot; badge?: Slot };

type ChatListItemProps = {
  item: SendBirdChatChannel;
  slots?: ChatListItemSlots;
  minHeight: number;
  onPress?: (channel: SendBirdChatChannel) => void;
  /** Takes the place of the name and the content below it. */
  renderBodySlot?: () => ReactNode;
};

export function ChatListItem({
  item,
  slots = {},
  minHeight,
  onPress,
  renderBodySlot,
}: ChatListItemProps) {
  const name = item.partnerUser?.name || item.partnerOriginalUser?.nickname;
  return (
    <Touchable
      label={name ?? ''}
      style={[styles.row, { minHeight }]}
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
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16 },
  body: { flex: 1 },
});
