import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { SkeletonBar } from '@/ui/components/SkeletonBar';

const RANKS = [1, 2, 3, 4, 5];

/** `height` is that of a row. */
export function CommunityMainBestSkeleton({ height }: { height: number }) {
  const { width } = useWindowDimensions();
  return (
    <View>
      {RANKS.map((rank) => (
        <View key={rank} style={[styles.row, { height }]}>
          <SkeletonBar width={16} height={16} />
          <View style={styles.bars}>
            <SkeletonBar width={width * 0.3} height={16} />
            <SkeletonBar width={width * 0.7} height={20} />
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, paddingVertical: 12, paddingHorizontal: 16 },
  bars: { gap: 6 },
});
