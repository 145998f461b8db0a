import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';

import { Chip } from '@/ui/components/Chip';
import { Text } from '@/ui/components/Text';
import { Touchable } from '@/ui/components/Touchable';
import { CloseOutlinedIcon, ReloadArrowIcon } from '@/ui/icons';
import { MirvoColor } from '@/ui/tokens/colors';

import type { RegionChip } from './useCommunityRegionSelection';
import { useWholeGroupLabel } from './useWholeGroupLabel';

type RegionSelectionRowProps = {
  chips: readonly RegionChip[];
  onRemove: (code: string) => void;
  onReset: () => void;
};

const shade = [MirvoColor.White, MirvoColor.White, 'rgba(252, 252, 252, 0)'] as const;

/** Everything chosen so far, each to be taken back by a press. */
export function RegionSelectionRow({ chips, onRemove, onReset }: RegionSelectionRowProps) {
  const { t } = useTranslation();
  const labelWholeGroup = useWholeGroupLabel();
  const [resetWidth, setResetWidth] = useState(0);
  return (
    <View style={styles.row}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={[styles.chips, { paddingLeft: resetWidth }]}
      >
        {chips.map(({ code, name, isGroup }) => (
          <Chip
            key={code}
            label={isGroup ? labelWholeGroup(name) : name}
            fontSize={14}
            lineHeight={18}
            color="mirvo-purple"
            rightIcon={
              <CloseOutlinedIcon width={12} height={12} color={MirvoColor.MirvoPurpleOp60} />
            }
            containerStyle={styles.chip}
            onPress={() => onRemove(code)}
          />
        ))}
      </ScrollView>
      <LinearGradient
        colors={shade}
        locations={[0, 0.85, 1]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={styles.reset}
        onLayout={({ nativeEvent }) => setResetWidth(nativeEvent.layout.width)}
      >
        <Touchable label={t('초기화.t')} hitSlop={8} style={styles.resetButton} onPress={onReset}>
          <ReloadArrowIcon width={16} height={16} color={MirvoColor.BlackOp60} />
          <Text size={14} lineHeight={18} weight="semibold" color="black-op-60">
            {t('초기화.t')}
          </Text>
        </Touchable>
      </LinearGradient>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { height: 48, justifyContent: 'center' },
  chips: { alignItems: 'center', gap: 8, paddingRight: 16 },
  chip: {
    gap: 4,
    height: 32,
    paddingHorizontal: 10,
    borderRadius: 16,
    backgroundColor: MirvoColor.MirvoPurpleOp07,
  },
  reset: {
    position: 'absolute',
    left: 0,
    top: 0,
    bottom: 0,
    justifyContent: 'center',
    paddingLeft: 16,
    paddingRight: 16,
  },
  resetButton: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
