import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { getSideSpace } from '@/people/cards/getSideSpace';
import { MirvoColor } from '@/ui/tokens/colors';

import type { StationItem } from '../../lists/stationItem';
import { StationProfileCardSwapItem } from './StationProfileCardSwapItem';
import { dropExited, startStack, swapTo } from './swapStack';

type StationProfileCardSwapProps = {
  /** The first received like. */
  item: StationItem;
  onPress: (item: StationItem) => void;
  onPressAcceptLike: (item: StationItem) => void;
  onPressPass: (item: StationItem) => void;
};

/** The newest like at its largest. Dealt with, its card makes room for the next one. */
export function StationProfileCardSwap({
  item,
  onPress,
  onPressAcceptLike,
  onPressPass,
}: StationProfileCardSwapProps) {
  const { width } = useWindowDimensions();
  const [stack, setStack] = useState(() => startStack(item));
  const [isRead, setIsRead] = useState(item.isRead);

  const nextStack = swapTo(stack, item);
  if (nextStack !== stack) {
    setStack(nextStack);
    setIsRead(item.isRead);
  }

  const side = getSideSpace(SIDE);
  const height = ((width - 2 * side) * 4) / 3 + 16;
  return (
    <View style={[styles.frame, { height }, !isRead && styles.unread]}>
      {stack.map((card, index) => (
        <View key={card.id} style={[styles.layer, { paddingHorizontal: side, zIndex: -index }]}>
          <StationProfileCardSwapItem
            item={card.item}
            isInitial={card.isInitial}
            isExiting={card.isExiting}
            cardHeight={height - TOP - BOTTOM}
            onExitComplete={(profileId) => setStack((cards) => dropExited(cards, profileId))}
            onPress={(pressed) => {
              setIsRead(true);
              onPress(pressed);
            }}
            onPressAcceptLike={onPressAcceptLike}
            onPressPass={onPressPass}
          />
        </View>
      ))}
    </View>
  );
}

const SIDE = 12;
const TOP = 12;
const BOTTOM = 8;

const styles = StyleSheet.create({
  // The cards lie below each other, yet not below the frame.
  frame: { zIndex: 0, overflow: 'hidden', backgroundColor: MirvoColor.White },
  unread: { backgroundColor: MirvoColor.HighlightPurple },
  layer: {
    position: 'absolute',
    top: TOP,
    bottom: BOTTOM,
    width: '100%',
    pointerEvents: 'box-none',
  },
});
