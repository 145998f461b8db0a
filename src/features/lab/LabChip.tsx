import { StyleSheet } from 'react-native';

import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';
import { MirvoColor } from '@/ui/tokens/colors';

type LabChipProps = {
  label: string;
  selected: boolean;
  onPress: () => void;
  selectedColor?: string;
};

export const LabChip = ({
  label,
  selected,
  onPress,
  selectedColor = MirvoColor.MirvoPurple,
}: LabChipProps) => (
  <Touchable
    label={label}
    aria-selected={selected}
    style={[
      styles.chip,
      selected && { backgroundColor: selectedColor, borderColor: selectedColor },
    ]}
    onPress={onPress}
  >
    <Typography variant="caption1M" color={selected ? 'white' : 'gray-700'}>
      {label}
    </Typography>
  </Touchable>
);

const styles = StyleSheet.create({
  chip: {
    justifyContent: 'center',
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: MirvoColor.Gray300,
    backgroundColor: MirvoColor.White,
  },
});
