import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Touchable, type TouchableProps } from '@/ui/components/Touchable';
import { MirvoColor } from '@/ui/tokens/colors';

import { FULL_USER_CARD_ACTION_BUTTON } from './personCardSizes';

type CardActionButtonProps = Pick<TouchableProps, 'label' | 'disabled' | 'aria-disabled'> & {
  onPress?: () => void;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** What one can do about a person, over their card. It darkens while it is pressed. */
export const CardActionButton = ({ style, children, ...touchableProps }: CardActionButtonProps) => (
  <Touchable {...touchableProps} style={[styles.button, style]}>
    {({ pressed }) => (
      <>
        {children}
        {pressed && <View style={[StyleSheet.absoluteFill, styles.pressed]} />}
      </>
    )}
  </Touchable>
);

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    height: FULL_USER_CARD_ACTION_BUTTON.HEIGHT,
    overflow: 'hidden',
  },
  pressed: { backgroundColor: MirvoColor.BlackOp10, pointerEvents: 'none' },
});
