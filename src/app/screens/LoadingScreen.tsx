import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { LoadingIndicator } from '@/ui/components/LoadingIndicator';
import { MirvoColor } from '@/ui/tokens/colors';

/** Holds the place of what still loads. Most of it is there before a spinner would be more than a flicker. */
export const LoadingScreen = () => (
  <View style={styles.screen}>
    <Animated.View style={lateAppearance}>
      <LoadingIndicator />
    </Animated.View>
  </View>
);

const lateAppearance = {
  animationName: { from: { opacity: 0 }, to: { opacity: 1 } },
  animationDelay: 500,
  animationDuration: 200,
  animationFillMode: 'both',
} as const;

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: MirvoColor.White,
  },
});
