import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';

import { MirvoLogo } from '@/ui/components/MirvoLogo';
import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';
import { MirvoColor } from '@/ui/tokens/colors';

type HomeTopTabBarItemProps = {
  index: number;
  /** An empty one stands for the product's logo. */
  label?: string;
  isFocused: boolean;
  hasBadge: boolean;
  onPress: () => void;
};

export function HomeTopTabBarItem({
  index,
  label,
  isFocused,
  hasBadge,
  onPress,
}: HomeTopTabBarItemProps) {
  const { t } = useTranslation();
  const color = isFocused ? MirvoColor.Black : MirvoColor.BlackOp20;
  const name = label || t('추천.t');
  return (
    <Touchable
      role="tab"
      label={hasBadge ? `${name} ${t('새 소식.t')}` : name}
      aria-selected={isFocused}
      hitSlop={{ left: 6, right: 6 }}
      onPress={onPress}
      style={[styles.item, index === 0 ? styles.first : styles.other]}
    >
      <View style={styles.content}>
        {label ? (
          <Typography variant="subtitleSb" color={color}>
            {label}
          </Typography>
        ) : (
          <MirvoLogo color={color} />
        )}
        {isFocused && (
          <View style={styles.line}>
            <View style={styles.bar} />
          </View>
        )}
        {hasBadge && <View style={styles.dot} />}
      </View>
    </Touchable>
  );
}

const BAR_HEIGHT = 5;
const DOT = 6;

const styles = StyleSheet.create({
  item: { height: '100%' },
  first: { marginRight: 12 },
  other: { marginHorizontal: 8 },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  line: { position: 'absolute', bottom: 0, left: 0, right: 0, alignItems: 'center' },
  bar: {
    width: 20,
    height: BAR_HEIGHT,
    borderRadius: BAR_HEIGHT / 2,
    backgroundColor: MirvoColor.Black,
  },
  dot: {
    position: 'absolute',
    top: 10,
    right: -7,
    width: DOT,
    height: DOT,
    borderRadius: DOT / 2,
    backgroundColor: MirvoColor.NotiMagenta,
  },
});
