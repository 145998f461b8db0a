import { Image } from 'expo-image';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslation } from 'react-i18next';

import type { IrregularThemeStatus } from '@/core/api/records/recommendation';
import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';
import { Illustration } from '@/ui/illustrations';
import { MirvoColor } from '@/ui/tokens/colors';

type IrregularStatusPanelProps = {
  list: readonly IrregularThemeStatus[];
  onPressItem: (theme: IrregularThemeStatus) => void;
  containerStyle?: StyleProp<ViewStyle>;
};

/** The ways to more people than those of the day. */
export function IrregularStatusPanel({
  list,
  onPressItem,
  containerStyle,
}: IrregularStatusPanelProps) {
  const { t } = useTranslation();
  const themes = [...list].sort((one, other) => one.orderId - other.orderId);
  return (
    <View style={[styles.panel, containerStyle]}>
      <Typography variant="subtitleSb" role="heading" style={styles.title}>
        {t('더 많은 친구 찾기.t')}
      </Typography>
      {themes.map((theme) => (
        <Touchable
          key={theme.category}
          label={theme.isNew ? `${theme.title} NEW` : theme.title}
          onPress={() => onPressItem(theme)}
          style={({ pressed }) => [
            styles.row,
            theme === themes.at(-1) && styles.lastRow,
            pressed && styles.pressed,
          ]}
        >
          <Image aria-hidden source={theme.iconPath} contentFit="contain" style={styles.icon} />
          <Typography variant="bigBody2Sb" numberOfLines={1} style={styles.name}>
            {theme.title}
          </Typography>
          {theme.isNew && <Illustration type="CircleNewBadge" width={20} height={20} />}
        </Touchable>
      ))}
    </View>
  );
}

const CORNER = 12;

const styles = StyleSheet.create({
  panel: { borderRadius: CORNER, backgroundColor: MirvoColor.Gray200 },
  title: { marginHorizontal: 16, marginTop: 20, marginBottom: 8 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 64,
    paddingHorizontal: 16,
  },
  lastRow: {
    height: 72,
    paddingBottom: 8,
    borderBottomLeftRadius: CORNER,
    borderBottomRightRadius: CORNER,
  },
  pressed: { backgroundColor: MirvoColor.BlackOp05 },
  icon: { width: 48, height: 48 },
  name: { flex: 1 },
});
