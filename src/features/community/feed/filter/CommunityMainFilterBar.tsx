import { LinearGradient } from 'expo-linear-gradient';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';

import { useCountry } from '@/core/market';
import { MirvoColor } from '@/ui/tokens/colors';

import { useCommunityRegionPickerBottomSheet } from '../../core/regions/useCommunityRegionPickerBottomSheet';
import { useCommunityRegions } from '../../core';
import { CategoryToggleChip } from './CategoryToggleChip';
import { DropdownChip } from './DropdownChip';
import { anyGenderLabels } from './genderLabels';
import { summarizeRegions } from './summarizeRegions';
import { useCommunityGenderFilterBottomSheet } from './useCommunityGenderFilterBottomSheet';
import type { useCommunityHangoutFilter } from './useCommunityHangoutFilter';

const FILTER_HEIGHT = 50;

const FADE_WIDTH = 20;
const fade = [MirvoColor.White, 'rgba(252, 252, 252, 0)'] as const;

type CommunityMainFilterBarProps = {
  hangoutFilter: ReturnType<typeof useCommunityHangoutFilter>;
  /** After a press that changes which posts show. */
  onScrollToFilter?: () => void;
};

/** Where and whom to meet. */
function HangoutChips({ hangoutFilter }: Pick<CommunityMainFilterBarProps, 'hangoutFilter'>) {
  const { t } = useTranslation();
  const { selectByCountry } = useCountry();
  const { regionGroups, formatRegionName } = useCommunityRegions();
  const { openRegionPicker } = useCommunityRegionPickerBottomSheet();
  const { openGenderFilter } = useCommunityGenderFilterBottomSheet();
  const { filter, setRegionCodes, setGender } = hangoutFilter;
  const { regionCodes, gender } = filter;

  const { count, onlyCode } = summarizeRegions(regionGroups, regionCodes);
  const regionLabel = () => {
    if (count === 0) return t('모든 지역.t');
    return onlyCode === undefined ? t('지역 {{count}}개.t', { count }) : formatRegionName(onlyCode);
  };
  const genderLabels = { M: t('남성만.t'), F: t('여성만.t') };

  return (
    <View style={styles.hangout}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.hangoutChips}
      >
        <DropdownChip
          label={regionLabel()}
          onPress={() =>
            openRegionPicker({
              mode: 'multiple',
              initialCodes: regionCodes,
              onConfirm: setRegionCodes,
            })
          }
        />
        <DropdownChip
          label={gender ? genderLabels[gender] : t(selectByCountry(anyGenderLabels))}
          onPress={() => openGenderFilter({ selected: gender, onSelect: setGender })}
        />
      </ScrollView>
      <LinearGradient
        colors={fade}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={styles.fade}
      />
    </View>
  );
}

/** Chooses which posts a feed shows; sticks to the top while they scroll. */
export function CommunityMainFilterBar({
  hangoutFilter,
  onScrollToFilter,
}: CommunityMainFilterBarProps) {
  const { t } = useTranslation();
  const { filter, setHangoutOnly } = hangoutFilter;
  const choose = (isHangoutOnly: boolean) => {
    setHangoutOnly(isHangoutOnly);
    onScrollToFilter?.();
  };
  return (
    <View style={styles.bar}>
      <CategoryToggleChip
        label={t('전체.t')}
        isSelected={!filter.isHangoutOnly}
        onPress={() => choose(false)}
      />
      <CategoryToggleChip
        label={t('오프라인 약속.t')}
        isSelected={filter.isHangoutOnly}
        onPress={() => choose(true)}
      />
      {filter.isHangoutOnly && <HangoutChips hangoutFilter={hangoutFilter} />}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: FILTER_HEIGHT,
    paddingLeft: 16,
    backgroundColor: MirvoColor.White,
  },
  hangout: { flex: 1, marginLeft: -8 },
  hangoutChips: { gap: 8, paddingLeft: 8, paddingRight: 16 },
  fade: {
    position: 'absolute',
    left: 0,
    top: 0,
    bottom: 0,
    width: FADE_WIDTH,
    pointerEvents: 'none',
  },
});
