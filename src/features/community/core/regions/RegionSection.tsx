import { StyleSheet, View } from 'react-native';

import type { CommunityRegionGroup } from '@/core/api/records/community';
import { Checkbox } from '@/ui/components/Checkbox';
import { Radio } from '@/ui/components/Radio';
import { Text } from '@/ui/components/Text';
import { Touchable } from '@/ui/components/Touchable';

import { formatRegionLabel } from './regionNames';
import type { SelectionMode } from './regionSelection';
import type { CommunityRegionSelection } from './useCommunityRegionSelection';
import { useWholeGroupLabel } from './useWholeGroupLabel';

type ChoiceProps = {
  mode: SelectionMode;
  label: string;
  isChecked: boolean;
  isIndented?: boolean;
  onPress: () => void;
};

const Choice = ({ mode, label, isChecked, isIndented = false, onPress }: ChoiceProps) => (
  <Touchable
    role={mode === 'single' ? 'radio' : 'checkbox'}
    aria-checked={isChecked}
    label={label}
    onPress={onPress}
    style={({ pressed }) => [
      styles.choice,
      isIndented && styles.indented,
      pressed && styles.pressed,
    ]}
  >
    {mode === 'single' ? (
      <Radio checked={isChecked} size={20} />
    ) : (
      <Checkbox checked={isChecked} size={20} />
    )}
    <Text weight={isIndented ? 'medium' : 'semibold'} style={styles.label}>
      {label}
    </Text>
  </Touchable>
);

type RegionSectionProps = {
  mode: SelectionMode;
  group: CommunityRegionGroup;
  selection: CommunityRegionSelection;
};

/** A group and its regions. */
export function RegionSection({ mode, group, selection }: RegionSectionProps) {
  const labelWholeGroup = useWholeGroupLabel();
  return (
    <View style={styles.section}>
      {mode === 'multiple' ? (
        <Choice
          mode={mode}
          label={labelWholeGroup(group.name)}
          isChecked={selection.isGroupSelected(group.code)}
          onPress={() => selection.toggleGroup(group)}
        />
      ) : (
        <Text weight="semibold" role="heading" style={styles.heading}>
          {group.name}
        </Text>
      )}
      {group.regions.map(({ code, name }) => (
        <Choice
          key={code}
          mode={mode}
          label={formatRegionLabel(name)}
          isChecked={selection.isRegionSelected(group.code, code)}
          isIndented
          onPress={() => selection.toggleRegion(group, code)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingBottom: 12 },
  heading: { paddingVertical: 10, paddingHorizontal: 16 },
  choice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    paddingVertical: 10,
    paddingHorizontal: 16,
  },
  indented: { paddingLeft: 28 },
  pressed: { opacity: 0.6 },
  label: { flex: 1 },
});
