import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { SkeletonBar } from '@/ui/components/SkeletonBar';

/** Without a connection to the platform's store the packs never come. */
const PATIENCE_MS = 8000;

/** Holds the place of the packs for a while. */
export function StoreProductSkeleton() {
  const [isWaiting, setIsWaiting] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsWaiting(false), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, []);

  if (!isWaiting) return null;
  return (
    <View style={styles.rows}>
      {[0, 1, 2, 3].map((row) => (
        <SkeletonBar key={row} width="100%" height={64} borderRadius={12} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ rows: { gap: 16, marginHorizontal: 16, marginBottom: 16 } });
