import { StyleSheet, View } from 'react-native';

import { LabChip } from './LabChip';

type ChipGroupProps<Value> = {
  choices: readonly { label: string; value: Value }[];
  selected: Value | undefined;
  selectedColor?: string;
  onSelect: (value: Value) => void;
};

/** Chips of which one is chosen. */
export const ChipGroup = <Value extends string | number>({
  choices,
  selected,
  selectedColor,
  onSelect,
}: ChipGroupProps<Value>) => (
  <View style={styles.row}>
    {choices.map(({ label, value }) => (
      <LabChip
        key={value}
        label={label}
        selected={value === selected}
        selectedColor={selectedColor}
        onPress={() => onSelect(value)}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 } });
