import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';

import type { ExploreTagListHandle } from '../list/ExploreTagList';
import { ExploreTagListContainer } from '../list/ExploreTagListContainer';
import { getExploreCategoryList, type ExploreCategoryId } from '../tags/exploreCategories';
import { ExploreHeader } from './ExploreHeader';
import { useScrollableRadioChips } from './useScrollableRadioChips';

/** The tags by which people can be found. */
export function ExploreTagContainer() {
  const [categories] = useState(getExploreCategoryList);
  const { data: chips, handleChangeSelectedId } = useScrollableRadioChips<ExploreCategoryId>({
    initialData: categories,
    initialSelectedId: 'all',
  });
  const selectedCategoryId = chips.find(({ isSelected }) => isSelected)?.id ?? 'all';
  const list = useRef<ExploreTagListHandle>(null);

  return (
    <View style={styles.screen}>
      <ExploreHeader
        categoryTagData={chips}
        onSearchBarPress={() => safeRouter.navigate(ScreenName.ExploreTagSearchScreen)}
        onChipChange={({ id }) => {
          if (id === selectedCategoryId) list.current?.scrollToTop({ animated: true });
          handleChangeSelectedId({ id });
        }}
      />
      <ExploreTagListContainer selectedCategoryId={selectedCategoryId} listRef={list} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
