import { useEffect, useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { MirvoColor } from '@/ui/tokens/colors';

const BLINK_INTERVAL = 500;

/** A text cursor for fields that draw their own text. */
export function BlinkingCursor({ style }: { style?: StyleProp<ViewStyle> }) {
  const [isLit, setIsLit] = useState(true);

  useEffect(() => {
    const blinking = setInterval(() => setIsLit((wasLit) => !wasLit), BLINK_INTERVAL);
    return () => clearInterval(blinking);
  }, []);

  return <View style={[styles.bar, style, { opacity: isLit ? 1 : 0 }]} />;
}

const styles = StyleSheet.create({
  bar: { width: 2, height: 32, borderRadius: 1, backgroundColor: MirvoColor.MirvoPurple },
});
