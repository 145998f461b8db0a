import { useTranslation } from 'react-i18next';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { SearchBar } from '@/ui/components/SearchBar';
import { MirvoColor } from '@/ui/tokens/colors';

import type { ExploreCategoryId } from '../tags/exploreCategories';
import { ScrollableRadioChips } from './ScrollableRadioChips';
import type { RadioChip } from './useScrollableRadioChips';

type ExploreHeaderProps = {
  categoryTagData: readonly RadioChip<ExploreCategoryId>[];
  onSearchBarPress: () => void;
  onChipChange: (chip: RadioChip<ExploreCategoryId>) => void;
  containerStyle?: StyleProp<ViewStyle>;
};

export function ExploreHeader({
  categoryTagData,
  onSearchBarPress,
  onChipChange,
  containerStyle,
}: ExploreHeaderProps) {
  const { t } = useTranslation();
  return (
    <View style={[styles.header, containerStyle]}>
      <SearchBar
        type="button"
        placeholder={t('취향 맞는 관심사를 찾아보세요.t')}
        onPress={onSearchBarPress}
        containerStyle={styles.searchBar}
      />
      <ScrollableRadioChips
        data={categoryTagData}
        onChange={onChipChange}
        containerStyle={styles.chips}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { paddingTop: 8, backgroundColor: MirvoColor.White },
  searchBar: { marginHorizontal: 16 },
  chips: { height: 54, justifyContent: 'center' },
});
