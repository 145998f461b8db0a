import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import type { NearbyCard } from '@/core/api/records/match';
import { useSession } from '@/core/session';
import { getFormatDistance } from '@/people/cards/getFormatDistance';
import { getFormattedSyncSummary } from '@/people/cards/getFormattedSyncSummary';
import type { RemovableHandle } from '@/people/cards/UserCardRemovableWrapper';
import { UserListItem } from '@/people/cards/UserListItem';
import { Typography } from '@/ui/components/Typography';
import { Icon } from '@/ui/icons/Icon';
import { MirvoColor } from '@/ui/tokens/colors';

type NearbyBottomSheetListItemProps = {
  itemRef?: Ref<RemovableHandle>;
  item: NearbyCard;
  index: number;
  showConnectingDot?: boolean;
  /** The user has just bought this one. */
  isHighlightItem?: boolean;
  onPressItem: (item: NearbyCard) => void;
};

function StatusMessage({ color, children }: { color: string; children: string }) {
  return (
    <>
      <Icon name="MessageArrow" size={TAIL} color={color} style={styles.tail} />
      <View style={[styles.bubble, { backgroundColor: color }]}>
        <Typography variant="subButtonSb">{children}</Typography>
      </View>
    </>
  );
}

/** Somebody in the cell, with what they tell the neighbourhood. */
export function NearbyBottomSheetListItem({
  itemRef,
  item,
  index,
  showConnectingDot = false,
  isHighlightItem = false,
  onPressItem,
}: NearbyBottomSheetListItemProps) {
  const { gender } = useSession();
  const { age, distance = 0, property } = item.profile.profile;
  const { job, syncAnswers, nearbyMessage } = property;
  const facts = [getFormatDistance(distance), getFormattedSyncSummary({ syncAnswers })];
  const bubbleColor = isHighlightItem ? MirvoColor.White : MirvoColor.Gray200;

  return (
    <UserListItem
      itemRef={itemRef}
      item={item.profile}
      index={index}
      mainText={{
        contents: [
          ...(gender !== 'M' && job ? [{ text: job }] : []),
          { text: `${age}세`, flexShrink: 0 },
        ],
      }}
      subText={{ contents: facts.flatMap((text) => (text ? { text } : [])) }}
      isProfileUnlock={item.isProfileUnlock}
      showConnectingDot={showConnectingDot}
      itemBgColor={isHighlightItem ? MirvoColor.MirvoPurpleOp05 : MirvoColor.White}
      message={
        nearbyMessage
          ? {
              wrapperStyle: styles.messageRow,
              style: styles.message,
              content: <StatusMessage color={bubbleColor}>{nearbyMessage}</StatusMessage>,
            }
          : undefined
      }
      onPressItem={() => onPressItem(item)}
    />
  );
}

const TAIL = 12;

const styles = StyleSheet.create({
  messageRow: { paddingLeft: 88, paddingRight: 16, paddingBottom: 12 },
  message: { backgroundColor: 'transparent' },
  bubble: { paddingHorizontal: 12, paddingVertical: 10, borderRadius: 16 },
  tail: { position: 'absolute', top: -11, left: 14, transform: [{ rotate: '180deg' }] },
});
