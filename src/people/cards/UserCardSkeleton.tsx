import { useState } from 'react';
import {
  StyleSheet,
  View,
  type DimensionValue,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { onSeenLayout } from '@/platform/seenLayout';
import { SkeletonBar } from '@/ui/components/SkeletonBar';
import { MirvoColor } from '@/ui/tokens/colors';

type UserCardSkeletonProps = {
  height?: DimensionValue;
  borderRadius?: number;
  containerStyle?: StyleProp<ViewStyle>;
};

/** Parts of the card's width. */
const barWidths = [0.2, 0.6, 0.4];
const BAR_HEIGHT = 0.06;
const BOTTOM = 0.1;

/** Holds the place of a person's card while it loads. */
export function UserCardSkeleton({
  height = '100%',
  borderRadius,
  containerStyle,
}: UserCardSkeletonProps) {
  const [width, setWidth] = useState(0);
  return (
    <View
      style={[styles.card, { height, borderRadius }, containerStyle]}
      onLayout={onSeenLayout((layout) => setWidth(layout.width))}
    >
      <View style={[styles.bars, { bottom: width * BOTTOM }]}>
        {barWidths.map((part) => (
          <SkeletonBar
            key={part}
            width={width * part}
            height={width * BAR_HEIGHT}
            colorMode="dark"
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { width: '100%', backgroundColor: MirvoColor.Gray200 },
  bars: { position: 'absolute', left: 16, gap: 8 },
});
