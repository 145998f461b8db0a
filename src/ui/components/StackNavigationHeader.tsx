import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslation } from 'react-i18next';
import Animated, { type AnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { safeRouter } from '@/core/navigation/safeRouter';
import { Icon } from '@/ui/icons/Icon';
import { MirvoColor } from '@/ui/tokens/colors';
import { resolveColor, type ColorInput } from '@/ui/tokens/colorToken';
import { Size } from '@/ui/tokens/sizes';

import { Touchable } from './Touchable';
import { Typography } from './Typography';

const HEIGHT = Size.Navigation.HeaderHeight;
const SIDE_INSET = 2;

export type StackNavigationHeaderProps = {
  /** A text, or something ready that takes its place. */
  title?: ReactNode;
  titleColor?: ColorInput;
  TitleComponent?: ReactNode;
  backButtonType?: 'back' | 'close' | 'none';
  /** Goes back unless given. */
  onPressBack?: () => void;
  /** Takes the back button's place. */
  LeftComponent?: ReactNode;
  RightComponent?: ReactNode;
  /** Replaces the device's own inset, for screens that don't begin at its top. */
  customInsets?: { top: number };
  style?: StyleProp<AnimatedStyle<ViewStyle>>;
  backgroundStyle?: StyleProp<AnimatedStyle<ViewStyle>>;
};

type BackButtonProps = { type: 'back' | 'close'; color?: ColorInput; onPress: () => void };

function BackButton({ type, color, onPress }: BackButtonProps) {
  const { t } = useTranslation();
  return (
    <Touchable
      label={type === 'close' ? t('닫기.t') : t('뒤로 가기.t')}
      onPress={onPress}
      style={({ pressed }) => [styles.backButton, pressed && styles.pressed]}
    >
      {({ pressed }) => (
        <Icon
          name={type === 'close' ? 'CloseOutlined' : 'LeftOutlined'}
          color={color ? resolveColor(color) : pressed ? MirvoColor.Gray600 : MirvoColor.Black}
        />
      )}
    </Touchable>
  );
}

function Title({ title, color = 'black' }: { title: ReactNode; color?: ColorInput }) {
  if (typeof title !== 'string') return title;
  if (!title) return null;
  return (
    <Typography
      variant="bigBody1B"
      color={color}
      role="heading"
      numberOfLines={1}
      style={styles.title}
    >
      {title}
    </Typography>
  );
}

/** The bar at the top of a screen. Its title stands in the middle, whatever is at its sides. */
export function StackNavigationHeader({
  title,
  titleColor,
  TitleComponent,
  backButtonType = 'back',
  onPressBack = safeRouter.back,
  LeftComponent,
  RightComponent,
  customInsets,
  style,
  backgroundStyle,
}: StackNavigationHeaderProps) {
  const insets = useSafeAreaInsets();
  const top = customInsets?.top ?? insets.top;
  const backButton = backButtonType !== 'none' && (
    <BackButton type={backButtonType} color={titleColor} onPress={() => onPressBack()} />
  );
  return (
    <Animated.View style={[styles.bar, { paddingTop: top, height: HEIGHT + top }, style]}>
      <Animated.View style={[StyleSheet.absoluteFill, backgroundStyle]} />
      {TitleComponent ?? <Title title={title} color={titleColor} />}
      <View style={[styles.slot, styles.left, { top }]}>{LeftComponent ?? backButton}</View>
      <View style={[styles.slot, styles.right, { top }]}>{RightComponent}</View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  title: { flexShrink: 1, marginHorizontal: HEIGHT + 2 * SIDE_INSET },
  slot: {
    position: 'absolute',
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  left: { left: SIDE_INSET },
  right: { right: SIDE_INSET },
  backButton: { width: HEIGHT, height: HEIGHT, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.2 },
});
