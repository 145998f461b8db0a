import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslation } from 'react-i18next';

import { useCountry } from '@/core/market';
import { Illustration } from '@/ui/illustrations';
import { photoText } from '@/ui/tokens/photoText';

import { Touchable } from './Touchable';
import { Typography } from './Typography';

const SIZE = 144;
const SHADE = ['rgba(51, 51, 51, 0)', 'rgba(51, 51, 51, 0.5)'] as const;

/** What the card draws of a test. */
type PersonalityTest = {
  getCategoryName: (isJapan: boolean) => string;
  smallCard: (size: { width: number; height: number }) => ReactNode;
  isNew?: boolean;
};

type PersonalityTestCardProps<Test extends PersonalityTest> = {
  item: Test;
  onPress: (item: Test) => void;
  containerStyle?: StyleProp<ViewStyle>;
};

/** Invites to a personality test. */
export function PersonalityTestCard<Test extends PersonalityTest>({
  item,
  onPress,
  containerStyle,
}: PersonalityTestCardProps<Test>) {
  const { t } = useTranslation();
  const { isJapan } = useCountry();
  const caption = t('{{value}} 문답.t', { value: item.getCategoryName(isJapan) });
  return (
    <Touchable
      label={caption}
      onPress={() => onPress(item)}
      style={({ pressed }) => [styles.card, pressed && styles.pressed, containerStyle]}
    >
      {item.smallCard({ width: SIZE, height: SIZE })}
      {item.isNew && (
        <View style={styles.badge}>
          <Illustration type="NewPinkBadge" width={40} height={18} />
        </View>
      )}
      <LinearGradient colors={SHADE} style={styles.caption}>
        <Typography
          variant={isJapan ? 'subButtonSb' : 'body1B'}
          color="white"
          numberOfLines={2}
          style={photoText}
        >
          {caption}
        </Typography>
      </LinearGradient>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { width: SIZE, height: SIZE, borderRadius: 12, overflow: 'hidden' },
  pressed: { opacity: 0.6 },
  badge: { position: 'absolute', top: 8, right: 8 },
  caption: { position: 'absolute', left: 0, right: 0, bottom: 0, padding: 12, paddingTop: 4 },
});
