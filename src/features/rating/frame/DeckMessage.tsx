import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { RATING_TOP_BAR_HEIGHT } from './ratingFrame';

/** What stands in the deck's place, clear of the bar above it. */
export function DeckMessage({
  backgroundColor,
  children,
}: PropsWithChildren<{ backgroundColor: string }>) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.box, { backgroundColor, paddingTop: top + RATING_TOP_BAR_HEIGHT }]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 16 },
});
