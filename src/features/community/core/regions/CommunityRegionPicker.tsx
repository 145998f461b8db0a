import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { DotBadge } from '@/ui/components/DotBadge';
import { Text } from '@/ui/components/Text';
import { Touchable } from '@/ui/components/Touchable';

import { useCommunityRegions } from '../useCommunityRegions';
import { RegionSection } from './RegionSection';
import { RegionSelectionRow } from './RegionSelectionRow';
import type { Selection, SelectionMode } from './regionSelection';
import { useCommunityRegionSelection } from './useCommunityRegionSelection';
import { useSectionTracking } from './useSectionTracking';

/** The sheet's share of the window, and what its title and buttons take of that. */
const SHEET_SHARE = 0.9;
const SHEET_FRAME = 176;

type CommunityRegionPickerProps = {
  mode: SelectionMode;
  initialCodes: Selection;
  onSelectionChange: (selectedCodes: Selection, isChanged: boolean) => void;
};

/** Groups on the left, their regions on the right. */
export function CommunityRegionPicker({
  mode,
  initialCodes,
  onSelectionChange,
}: CommunityRegionPickerProps) {
  const { height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const { regionGroups } = useCommunityRegions();
  const selection = useCommunityRegionSelection({ regionGroups, mode, initialCodes });
  const { active, names, sections, ...tracking } = useSectionTracking(regionGroups.length);
  const { selectedCodes, isChanged, selectedChips, groupCodesWithSelection } = selection;

  const tell = useEffectEvent(onSelectionChange);
  useEffect(() => tell(selectedCodes, isChanged), [selectedCodes, isChanged]);

  return (
    <View style={{ height: height * SHEET_SHARE - SHEET_FRAME - bottom }}>
      {mode === 'multiple' && selectedChips.length > 0 && (
        <RegionSelectionRow
          chips={selectedChips}
          onRemove={selection.removeCode}
          onReset={selection.reset}
        />
      )}
      <View style={styles.columns}>
        <ScrollView
          ref={names}
          nestedScrollEnabled
          showsVerticalScrollIndicator={false}
          style={styles.names}
          onLayout={({ nativeEvent }) => tracking.measureNames(nativeEvent.layout.height)}
        >
          {regionGroups.map(({ code, name }, index) => (
            <Touchable
              key={code}
              label={name}
              aria-selected={index === active}
              style={styles.name}
              onLayout={({ nativeEvent: { layout } }) =>
                tracking.measureName(index, { top: layout.y, height: layout.height })
              }
              onPress={() => tracking.jumpTo(index)}
            >
              <View>
                <Text weight="semibold" color={index === active ? 'black' : 'black-op-20'}>
                  {name}
                </Text>
                {groupCodesWithSelection.has(code) && <DotBadge style={styles.dot} />}
              </View>
            </Touchable>
          ))}
        </ScrollView>
        <ScrollView
          ref={sections}
          nestedScrollEnabled
          scrollEventThrottle={16}
          style={styles.sections}
          onScroll={tracking.followScroll}
          onMomentumScrollEnd={tracking.endJump}
        >
          {regionGroups.map((group, index) => (
            <View
              key={group.code}
              onLayout={({ nativeEvent }) => tracking.measureSection(index, nativeEvent.layout.y)}
            >
              <RegionSection mode={mode} group={group} selection={selection} />
            </View>
          ))}
        </ScrollView>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  columns: { flex: 1, flexDirection: 'row', marginTop: 12 },
  names: { flexGrow: 0, width: 96 },
  name: { minHeight: 44, justifyContent: 'center', alignItems: 'flex-start', paddingLeft: 16 },
  dot: { position: 'absolute', top: 0, right: -10 },
  sections: { flex: 1 },
});
