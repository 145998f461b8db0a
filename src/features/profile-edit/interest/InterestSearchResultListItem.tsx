import { StyleSheet, View } from 'react-native';

import { TagGroup } from '@/ui/components/TagGroup';
import type { Tag } from '@/ui/components/TagItem';
import { Typography } from '@/ui/components/Typography';

import type { KeywordHitGroup } from './useInterestFuseSearch';

/** A word that was found, with its place in the catalogue; words of the user's own have none. */
export type PickedKeyword = { tag: Tag; mainCategoryName?: string; subCategoryName?: string };

type InterestSearchResultListItemProps = {
  item: KeywordHitGroup;
  selectedKeywords: readonly string[];
  onToggleSearchKeywordSelection: (picked: PickedKeyword) => void;
};

/** The hits of one subcategory that can still be chosen. */
export const InterestSearchResultListItem = ({
  item: { mainCategory, subCategory, keywords },
  selectedKeywords,
  onToggleSearchKeywordSelection,
}: InterestSearchResultListItemProps) => (
  <View style={styles.group}>
    <Typography variant="body1B" color="black-op-60" letterSpacing={-0.25} role="heading">
      {subCategory}
    </Typography>
    <TagGroup
      tagType="outline"
      tags={keywords.map(({ keyword, highlightTextList }) => ({
        key: keyword,
        text: highlightTextList,
        isHidden: selectedKeywords.includes(keyword),
      }))}
      onPress={(tag) =>
        onToggleSearchKeywordSelection({
          tag,
          mainCategoryName: mainCategory,
          subCategoryName: subCategory,
        })
      }
    />
  </View>
);

const styles = StyleSheet.create({ group: { gap: 8, paddingVertical: 12, paddingHorizontal: 16 } });
