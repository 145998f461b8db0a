import { LinearGradient } from 'expo-linear-gradient';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';
import { setStatusBar } from '@/platform/status-bar';
import { MirvoLogo } from '@/ui/components/MirvoLogo';
import { Touchable } from '@/ui/components/Touchable';
import { useIsFocused } from '@/ui/hooks/useIsFocused';
import { Icon } from '@/ui/icons/Icon';
import { MirvoColor } from '@/ui/tokens/colors';

import { useRatingTabTheme } from '../useRatingTabTheme';
import { RATING_TOP_BAR_HEIGHT } from './ratingFrame';

const themes = {
  dark: { color: MirvoColor.Black, icon: 'PreferenceOutlined', barStyle: 'dark-content' },
  light: { color: MirvoColor.White, icon: 'PreferenceFilled', barStyle: 'light-content' },
} as const;

/** Lies over the deck; touches beside its button reach the card. */
export function RatingTabTopNavigation() {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  const { theme } = useRatingTabTheme();
  const { color, icon, barStyle } = themes[theme];
  const isFocused = useIsFocused();

  useEffect(() => {
    if (isFocused) setStatusBar({ barStyle: { style: barStyle } });
  }, [isFocused, barStyle]);

  return (
    <View style={[styles.frame, { paddingTop: top }]}>
      {theme === 'light' && (
        <LinearGradient
          colors={['rgba(51, 51, 51, 0.6)', 'rgba(51, 51, 51, 0.45)', 'rgba(51, 51, 51, 0)']}
          style={styles.shade}
        />
      )}
      <View style={styles.bar}>
        <View style={styles.untouchable}>
          <MirvoLogo color={color} />
        </View>
        <Touchable
          label={t('추천 조건 설정.t')}
          onPress={() => safeRouter.navigate(ScreenName.FavorSettingScreen)}
          style={({ pressed }) => [styles.preference, pressed && styles.pressed]}
        >
          <Icon name={icon} size={24} color={color} />
        </Touchable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { position: 'absolute', top: 0, zIndex: 4, width: '100%', pointerEvents: 'box-none' },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: RATING_TOP_BAR_HEIGHT,
    paddingLeft: 16,
    paddingRight: 8,
    pointerEvents: 'box-none',
  },
  // Reaches below the bar, or the white signs would stand where a bright photo begins.
  shade: {
    ...StyleSheet.absoluteFill,
    bottom: -RATING_TOP_BAR_HEIGHT,
    pointerEvents: 'none',
  },
  untouchable: { pointerEvents: 'none' },
  preference: { padding: 8 },
  pressed: { opacity: 0.2 },
});
