import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet, type FlatList } from 'react-native';

import { SafeFlatList } from '@/ui/components/SafeFlatList';
import type { Tag } from '@/ui/components/TagItem';
import { MirvoColor } from '@/ui/tokens/colors';

import { InterestTagGroupListItem, type SubCategoryView } from './InterestTagGroupListItem';
import type { MainCategoryGroup } from './keywordCatalogue';
import { TagCountBadge } from './TagCountBadge';
import { useDelayedScroll, type DelayedScroll } from './useDelayedScroll';

export type InterestTagGroupListHandle = DelayedScroll & {
  scrollToSubcategoryAndOpen: (subcategory: { index: number; tag: Tag }) => void;
};

type InterestTagGroupListProps = {
  interestList: readonly MainCategoryGroup[];
  selectedKeywords: readonly string[];
  onToggleKeywordSelection: (tag: Tag) => void;
  ref?: Ref<InterestTagGroupListHandle>;
};

const SCROLL_DELAY_MS = 200;

/** The catalogue to leaf through. In each main category one subcategory can be open. */
export function InterestTagGroupList({
  interestList,
  selectedKeywords,
  onToggleKeywordSelection,
  ref,
}: InterestTagGroupListProps) {
  const list = useRef<FlatList<SubCategoryView[]>>(null);
  const scroll = useDelayedScroll(list);
  /** The open subcategory's place, by that of its main category. */
  const [openPlaces, setOpenPlaces] = useState<Partial<Record<number, number>>>({});

  const views = interestList.map(({ mainCategoryName, subCategoryList }, index) =>
    subCategoryList.map(({ subCategory, keywords }, place): SubCategoryView => {
      const isOpen = openPlaces[index] === place;
      const count = keywords.filter((keyword) => selectedKeywords.includes(keyword)).length;
      return {
        mainCategoryName,
        subCategoryTag: {
          key: subCategory,
          text: subCategory,
          isSelected: isOpen,
          rightArea: count > 0 && <TagCountBadge count={count} isInverted={isOpen} />,
          containerStyle: count > 0 && !isOpen && styles.chosen,
        },
        keywordTags: keywords.map((keyword) => ({
          key: keyword,
          text: keyword,
          isSelected: selectedKeywords.includes(keyword),
        })),
      };
    }),
  );

  /** Tells whether the subcategory is open now. */
  const toggleSubCategory = ({ index, tag }: { index: number; tag: Tag }): boolean => {
    const place = views[index]?.findIndex(({ subCategoryTag }) => subCategoryTag.key === tag.key);
    const isOpening = openPlaces[index] !== place;
    setOpenPlaces((places) => ({ ...places, [index]: isOpening ? place : undefined }));
    return isOpening;
  };
  const bringToTop = (index: number) =>
    void scroll.scrollToIndex({ index, delay: SCROLL_DELAY_MS });

  useImperativeHandle(ref, () => ({
    ...scroll,
    scrollToSubcategoryAndOpen: (subcategory) => {
      toggleSubCategory(subcategory);
      bringToTop(subcategory.index);
    },
  }));

  return (
    <SafeFlatList
      ref={list}
      data={views}
      keyExtractor={(group, index) => group[0]?.mainCategoryName ?? String(index)}
      renderItem={({ item, index }) => (
        <InterestTagGroupListItem
          index={index}
          tagGroup={item}
          onUpdateSubCategoryTagGroup={(pressed) => {
            if (toggleSubCategory(pressed)) bringToTop(index);
          }}
          onUpdateKeywordTagGroup={onToggleKeywordSelection}
        />
      )}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.content, selectedKeywords.length > 0 && styles.belowStrip]}
    />
  );
}

const styles = StyleSheet.create({
  chosen: { backgroundColor: MirvoColor.MirvoPalePurple },
  // The last category stays clear of the button, which lies over the list.
  content: { paddingBottom: 128 },
  belowStrip: { paddingTop: 12 },
});
