import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Chip } from '@/ui/components/Chip';
import { TouchableOrView } from '@/ui/components/TouchableOrView';
import { BiscuitColored } from '@/ui/icons/BiscuitColored';
import { GraphicNumbers } from '@/ui/illustrations/GraphicNumbers';
import { MirvoColor } from '@/ui/tokens/colors';

type StoreItemWrapperProps = {
  /** What a screen reader says of the whole row. */
  label: string;
  amount: number | undefined;
  biscuitColor?: string;
  leftComponent?: ReactNode;
  leftBottomComponent?: ReactNode;
  rightComponent?: ReactNode;
  badgeLabel?: string;
  containerStyle?: StyleProp<ViewStyle>;
  onPress?: () => void;
};

/** A row about some biscuits: those on sale, those owned, those to be earned. */
export const StoreItemWrapper = ({
  label,
  amount,
  biscuitColor,
  leftComponent,
  leftBottomComponent,
  rightComponent,
  badgeLabel,
  containerStyle,
  onPress,
}: StoreItemWrapperProps) => (
  <TouchableOrView label={label} onPress={onPress} style={[styles.row, containerStyle]}>
    <View style={styles.left}>
      <View style={styles.amount}>
        <BiscuitColored color={biscuitColor} />
        {amount !== undefined && <GraphicNumbers value={amount} height={20} />}
        {leftComponent}
      </View>
      {leftBottomComponent}
    </View>
    {rightComponent}
    {badgeLabel !== undefined && (
      <Chip
        label={badgeLabel}
        fontFamily="PretendardExtraBold"
        fontSize={12}
        lineHeight={16}
        containerStyle={styles.badge}
      />
    )}
  </TouchableOrView>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    minHeight: 64,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: MirvoColor.Gray300,
  },
  left: { flexShrink: 1, gap: 6 },
  amount: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  badge: {
    position: 'absolute',
    top: -10,
    left: 12,
    paddingVertical: 1,
    paddingHorizontal: 6,
    borderRadius: 4,
    backgroundColor: MirvoColor.MirvoPurple,
  },
});
