import { LinearGradient } from 'expo-linear-gradient';
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';
import { MirvoColor } from '@/ui/tokens/colors';

import type { RadioChip } from './useScrollableRadioChips';

type ScrollableRadioChipsProps<Id extends string> = {
  data: readonly RadioChip<Id>[];
  containerStyle?: StyleProp<ViewStyle>;
  onChange: (chip: RadioChip<Id>) => void;
};

/** `White` at no opacity: plain "transparent" would grey the way there. */
const pageColors = ['rgba(252, 252, 252, 0)', MirvoColor.White] as const;
const toTheLeft = { start: { x: 1, y: 0 }, end: { x: 0, y: 0 } };
const toTheRight = { start: { x: 0, y: 0 }, end: { x: 1, y: 0 } };

/** A row of chips of which one is chosen; the caller decides which. */
export const ScrollableRadioChips = <Id extends string>({
  data,
  containerStyle,
  onChange,
}: ScrollableRadioChipsProps<Id>) => (
  <View style={containerStyle}>
    <ScrollView
      horizontal
      role="radiogroup"
      bounces={false}
      overScrollMode="never"
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.row}
    >
      {data.map((chip) => (
        <Touchable
          key={chip.id}
          label={chip.name}
          role="radio"
          aria-checked={chip.isSelected}
          hitSlop={{ top: 10, bottom: 10 }}
          onPress={() => onChange(chip)}
          style={[styles.chip, chip.isSelected && styles.selected]}
        >
          <Typography
            variant="subButtonSb"
            color={chip.isSelected ? 'mirvo-purple' : 'black-op-40'}
            numberOfLines={1}
          >
            {chip.name}
          </Typography>
        </Touchable>
      ))}
    </ScrollView>
    <LinearGradient colors={pageColors} {...toTheLeft} style={[styles.fade, styles.left]} />
    <LinearGradient colors={pageColors} {...toTheRight} style={[styles.fade, styles.right]} />
  </View>
);

const styles = StyleSheet.create({
  row: { alignItems: 'center', gap: 6, paddingHorizontal: 16 },
  chip: {
    justifyContent: 'center',
    height: 34,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 17,
    borderColor: MirvoColor.Gray300,
  },
  selected: { borderColor: MirvoColor.MirvoPurple },
  fade: { position: 'absolute', top: 0, bottom: 0, width: 16, pointerEvents: 'none' },
  left: { left: 0 },
  right: { right: 0 },
});
