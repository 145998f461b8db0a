import { StyleSheet, View } from 'react-native';

import { SkeletonBar } from '@/ui/components/SkeletonBar';

/** Holds the place of the user's biscuits and of the packs. */
export const StoreProductSkeleton = () => (
  <View style={styles.rows}>
    {[0, 1, 2, 3, 4, 5].map((row) => (
      <SkeletonBar key={row} width="100%" height={64} borderRadius={12} />
    ))}
  </View>
);

const styles = StyleSheet.create({ rows: { gap: 16, margin: 16 } });
