import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { UserListItemSkeleton } from '@/people/cards/UserListItemSkeleton';
import { SkeletonBar } from '@/ui/components/SkeletonBar';

/** Holds the place of a tag's header, `height` high, and of its people. */
export function ExploreTagDetailSkeleton({ height }: { height: number }) {
  const { width } = useWindowDimensions();
  return (
    <View>
      <SkeletonBar width={width} height={height} borderRadius={0} />
      <View style={styles.people}>
        <View style={styles.count}>
          <SkeletonBar width={80} height={24} />
        </View>
        <UserListItemSkeleton length={3} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  people: { marginTop: 8, paddingHorizontal: 16 },
  count: { height: 44, justifyContent: 'center' },
});
