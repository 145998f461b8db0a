import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslation } from 'react-i18next';
import Animated, { type AnimatedStyle } from 'react-native-reanimated';

import { Touchable } from '@/ui/components/Touchable';
import { Icon } from '@/ui/icons/Icon';
import { MirvoColor } from '@/ui/tokens/colors';
import { resolveColor, type ColorInput } from '@/ui/tokens/colorToken';

import { useBarTop } from './useBarTop';

type MbtiResultBackButtonProps = {
  /** Reads on the card. */
  baseColor: ColorInput;
  activeIconStyle: StyleProp<AnimatedStyle<ViewStyle>>;
  onPress: () => void;
};

/** A back arrow that turns dark while the header behind it fades in. */
export function MbtiResultBackButton({
  baseColor,
  activeIconStyle,
  onPress,
}: MbtiResultBackButtonProps) {
  const { t } = useTranslation();
  const top = useBarTop();
  return (
    <Touchable
      label={t('뒤로 가기.t')}
      hitSlop={8}
      onPress={onPress}
      style={[styles.button, { top }]}
    >
      <Icon name="LeftOutlined" size={24} color={resolveColor(baseColor)} />
      <Animated.View style={[styles.activeIcon, activeIconStyle]}>
        <Icon name="LeftOutlined" size={24} color={MirvoColor.Black} />
      </Animated.View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    left: 2,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  activeIcon: { position: 'absolute', pointerEvents: 'none' },
});
