import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { UserListItemSkeleton } from '@/people/cards/UserListItemSkeleton';
import { Typography } from '@/ui/components/Typography';

const DOT_MS = 500;
const MOST_DOTS = 3;

/** Holds the place of people while they are looked for. */
export function NearbyBottomSheetListSkeleton() {
  const [dots, setDots] = useState(1);
  useEffect(() => {
    const ticking = setInterval(() => setDots((count) => (count % MOST_DOTS) + 1), DOT_MS);
    return () => clearInterval(ticking);
  }, []);
  return (
    <View style={styles.view}>
      <Typography variant="subtitleSb" aria-label="동네 친구를 찾는 중">
        {`동네 친구를 찾는 중${'.'.repeat(dots)}`}
      </Typography>
      <UserListItemSkeleton length={3} />
    </View>
  );
}

const styles = StyleSheet.create({ view: { paddingHorizontal: 16, paddingTop: 4 } });
