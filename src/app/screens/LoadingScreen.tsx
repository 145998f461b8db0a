import { useEffect } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { animate } from '@/platform/motion';
import { LoadingIndicator } from '@/ui/components/LoadingIndicator';
import { useAnimatedValue } from '@/ui/hooks/useAnimatedValue';
import { MirvoColor } from '@/ui/tokens/colors';

/** Holds the place of what still loads. Most of it is there before a spinner would be more than a flicker. */
export function LoadingScreen() {
  const opacity = useAnimatedValue(0);

  useEffect(() => animate(opacity, 1, { delay: 500, duration: 200 }), [opacity]);

  return (
    <View style={styles.screen}>
      <Animated.View style={{ opacity }}>
        <LoadingIndicator />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: MirvoColor.White,
  },
});
