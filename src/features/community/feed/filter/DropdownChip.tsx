import { StyleSheet } from 'react-native';

import { Text } from '@/ui/components/Text';
import { Touchable } from '@/ui/components/Touchable';
import { AngleDown16Icon } from '@/ui/icons';
import { MirvoColor } from '@/ui/tokens/colors';

export const DropdownChip = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Touchable
    label={label}
    aria-haspopup="dialog"
    hitSlop={{ top: 8, bottom: 8 }}
    style={({ pressed }) => [styles.chip, pressed && styles.pressed]}
    onPress={onPress}
  >
    <Text size={14} lineHeight={18} weight="semibold" color="black-op-60" numberOfLines={1}>
      {label}
    </Text>
    <AngleDown16Icon width={12} height={12} color={MirvoColor.BlackOp60} />
  </Touchable>
);

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 32,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: MirvoColor.Gray200,
  },
  pressed: { opacity: 0.6 },
});
