import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { SkeletonBar } from '@/ui/components/SkeletonBar';

import {
  EXPLORE_TAG_LIST_ITEM_EMOJI_SIZE,
  EXPLORE_TAG_LIST_ITEM_HEIGHT,
} from './exploreTagListSizes';

const ROWS = 6;

/** Holds the place of tags while they load. */
export const ExploreTagListSkeleton = ({
  containerStyle,
}: {
  containerStyle?: StyleProp<ViewStyle>;
}) => (
  <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={containerStyle}>
    {Array.from({ length: ROWS }, (_, row) => (
      <View key={row} style={styles.row}>
        <SkeletonBar
          width={EXPLORE_TAG_LIST_ITEM_EMOJI_SIZE}
          height={EXPLORE_TAG_LIST_ITEM_EMOJI_SIZE}
          borderRadius={8}
        />
        <View style={styles.bars}>
          <SkeletonBar width={50} height={12} />
          <SkeletonBar width={100} height={18} containerStyle={styles.name} />
          <SkeletonBar width={80} height={14} containerStyle={styles.stats} />
        </View>
      </View>
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    height: EXPLORE_TAG_LIST_ITEM_HEIGHT,
    paddingHorizontal: 16,
    opacity: 0.7,
  },
  bars: { justifyContent: 'center' },
  name: { marginTop: 6 },
  stats: { marginTop: 8 },
});
