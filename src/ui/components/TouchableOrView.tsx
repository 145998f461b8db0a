import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { Touchable } from './Touchable';

/** What can be pressed needs a `label`; the rest is read out by its content. */
export type OptionalPress =
  { label?: string; onPress?: undefined } | { label: string; onPress?: () => void };

type TouchableOrViewProps = {
  label: string;
  onPress?: () => void;
  /** Opacity while pressed. */
  pressedOpacity?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** Without an `onPress` nothing reacts, and whatever lies around gets the press. */
export const TouchableOrView = ({
  label,
  onPress,
  pressedOpacity = 0.6,
  style,
  children,
}: TouchableOrViewProps) =>
  onPress ? (
    <Touchable
      label={label}
      onPress={onPress}
      style={({ pressed }) => [style, pressed && { opacity: pressedOpacity }]}
    >
      {children}
    </Touchable>
  ) : (
    <View style={style}>{children}</View>
  );
