import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Illustration, type IllustrationType } from '@/ui/illustrations';

const graphics = new Map<string, IllustrationType>([['joinWelcomePoint', 'SignupFreeBiscuit']]);

/** Web pages name the graphic, so any text may come: one without a picture leaves the box empty. */
type GraphicComponentProps = { type: string; style?: StyleProp<ViewStyle> };

export function GraphicComponent({ type, style }: GraphicComponentProps) {
  const illustration = graphics.get(type);
  return (
    <View style={[styles.box, style]}>
      {illustration === undefined ? null : <Illustration type={illustration} />}
    </View>
  );
}

const styles = StyleSheet.create({ box: { alignItems: 'center' } });
