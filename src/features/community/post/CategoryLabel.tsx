import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/ui/components/Text';
import { RightThinOutlinedIcon } from '@/ui/icons';
import { resolveColor, type ColorInput } from '@/ui/tokens/colorToken';

type CategoryLabelProps = { name: string; isHangout: boolean; color: ColorInput };

/** A post's category, and below that whether it proposes to meet. */
export function CategoryLabel({ name, isHangout, color }: CategoryLabelProps) {
  const { t } = useTranslation();
  const look = { size: 13, lineHeight: 18, color, numberOfLines: 1, style: styles.name } as const;
  if (!isHangout) return <Text {...look}>{name}</Text>;
  return (
    <View style={styles.row}>
      <Text {...look}>{name}</Text>
      <RightThinOutlinedIcon width={12} color={resolveColor(color)} />
      <Text {...look}>{t('오프라인 약속.t')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  // What stands beside it gives way.
  name: { flexShrink: 0 },
  row: { flexDirection: 'row', alignItems: 'center', flexShrink: 0, gap: 2 },
});
