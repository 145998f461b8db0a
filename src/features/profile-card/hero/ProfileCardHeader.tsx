import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslation } from 'react-i18next';
import Animated, { type AnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ProfileAvatar } from '@/ui/components/ProfileAvatar';
import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';
import { Icon } from '@/ui/icons/Icon';
import type { IconName } from '@/ui/icons/iconTable';
import { MirvoColor } from '@/ui/tokens/colors';
import { Size } from '@/ui/tokens/sizes';

type FadeStyle = StyleProp<AnimatedStyle<ViewStyle>>;

/** White over the photo, black on the white bar. */
const FadeIcon = ({ name, activeIconStyle }: { name: IconName; activeIconStyle: FadeStyle }) => (
  <View>
    <Icon name={name} color={MirvoColor.PureWhite} />
    <Animated.View style={[StyleSheet.absoluteFill, styles.untouchable, activeIconStyle]}>
      <Icon name={name} color={MirvoColor.Black} />
    </Animated.View>
  </View>
);

type ProfileCardHeaderProps = {
  thumbnailPath?: string;
  nickname?: string;
  backgroundStyle: FadeStyle;
  activeIconStyle: FadeStyle;
  centerStyle: FadeStyle;
  /** Of what the centre holds. */
  titleStyle?: FadeStyle;
  gradientStyle: FadeStyle;
  isGradientVisible?: boolean;
  onPressBack: () => void;
  onPressMore?: () => void;
};

/** Lies over the card: a shade with two buttons at first, a white bar once the photo is gone. */
export function ProfileCardHeader({
  thumbnailPath,
  nickname,
  backgroundStyle,
  activeIconStyle,
  centerStyle,
  titleStyle,
  gradientStyle,
  isGradientVisible = true,
  onPressBack,
  onPressMore,
}: ProfileCardHeaderProps) {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.header, { paddingTop: top }]}>
      {isGradientVisible && (
        <Animated.View style={[StyleSheet.absoluteFill, styles.untouchable, gradientStyle]}>
          <LinearGradient
            colors={['rgba(0, 0, 0, 0.5)', 'rgba(0, 0, 0, 0)']}
            style={StyleSheet.absoluteFill}
          />
        </Animated.View>
      )}
      <Animated.View
        style={[StyleSheet.absoluteFill, styles.untouchable, styles.background, backgroundStyle]}
      />
      <View style={styles.bar}>
        <Touchable
          label={t('뒤로 가기.t')}
          hitSlop={8}
          onPress={onPressBack}
          style={({ pressed }) => [styles.button, pressed && styles.pressed]}
        >
          <FadeIcon name="LeftOutlined" activeIconStyle={activeIconStyle} />
        </Touchable>
        <Animated.View aria-hidden style={[styles.center, styles.untouchable, centerStyle]}>
          <Animated.View style={[styles.title, titleStyle]}>
            {thumbnailPath ? <ProfileAvatar uri={thumbnailPath} size={32} /> : null}
            <Typography variant="bigBody2Sb" numberOfLines={1} style={styles.nickname}>
              {nickname}
            </Typography>
          </Animated.View>
        </Animated.View>
        {onPressMore && (
          <Touchable
            label={t('더보기.t')}
            hitSlop={8}
            onPress={onPressMore}
            style={({ pressed }) => [styles.button, pressed && styles.pressed]}
          >
            <FadeIcon name="MoreOutlined" activeIconStyle={activeIconStyle} />
          </Touchable>
        )}
      </View>
    </View>
  );
}

const BAR_HEIGHT = Size.Navigation.HeaderHeight;

const styles = StyleSheet.create({
  header: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none' },
  untouchable: { pointerEvents: 'none' },
  background: { backgroundColor: MirvoColor.PureWhite },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: BAR_HEIGHT,
    pointerEvents: 'box-none',
  },
  button: {
    width: BAR_HEIGHT,
    height: BAR_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
  },
  pressed: { opacity: 0.6 },
  center: {
    position: 'absolute',
    left: 2 * BAR_HEIGHT,
    right: 2 * BAR_HEIGHT,
    alignItems: 'center',
  },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8, maxWidth: '100%' },
  nickname: { flexShrink: 1 },
});
