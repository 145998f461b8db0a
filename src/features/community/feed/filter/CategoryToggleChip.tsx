import { StyleSheet } from 'react-native';

import { Text } from '@/ui/components/Text';
import { Touchable } from '@/ui/components/Touchable';
import { MirvoColor } from '@/ui/tokens/colors';

type CategoryToggleChipProps = { label: string; isSelected: boolean; onPress: () => void };

export const CategoryToggleChip = ({ label, isSelected, onPress }: CategoryToggleChipProps) => (
  <Touchable
    label={label}
    aria-selected={isSelected}
    hitSlop={{ top: 8, bottom: 8 }}
    style={({ pressed }) => [styles.chip, isSelected && styles.selected, pressed && styles.pressed]}
    onPress={onPress}
  >
    <Text size={14} lineHeight={18} weight="semibold" color={isSelected ? 'white' : 'mirvo-purple'}>
      {label}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  chip: {
    height: 32,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: MirvoColor.MirvoPurple,
    borderRadius: 16,
  },
  selected: { backgroundColor: MirvoColor.MirvoPurple },
  pressed: { opacity: 0.6 },
});
