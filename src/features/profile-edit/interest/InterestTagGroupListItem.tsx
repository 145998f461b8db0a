import { StyleSheet, View } from 'react-native';

import { TagGroup } from '@/ui/components/TagGroup';
import type { Tag } from '@/ui/components/TagItem';
import { Typography } from '@/ui/components/Typography';

/** A subcategory as a chip, and its words. */
export type SubCategoryView = {
  mainCategoryName: string;
  subCategoryTag: Tag;
  keywordTags: Tag[];
};

type TagGroupProps = { tags: readonly Tag[]; onPress: (tag: Tag) => void };

const InterestSubCategoryTagGroup = ({ tags, onPress }: TagGroupProps) =>
  tags.length > 0 && <TagGroup tagType="fill" tags={tags} onPress={onPress} />;

const InterestKeywordTagGroup = ({ tags, onPress }: TagGroupProps) =>
  tags.length > 0 && (
    <TagGroup tagType="outline" tags={tags} onPress={onPress} style={styles.keywords} />
  );

type InterestTagGroupListItemProps = {
  index: number;
  tagGroup: readonly SubCategoryView[];
  onUpdateSubCategoryTagGroup: (pressed: { index: number; tag: Tag }) => void;
  onUpdateKeywordTagGroup: (tag: Tag) => void;
};

/** One main category; the words of the open subcategory stand below all of them. */
export const InterestTagGroupListItem = ({
  index,
  tagGroup,
  onUpdateSubCategoryTagGroup,
  onUpdateKeywordTagGroup,
}: InterestTagGroupListItemProps) => (
  <View style={styles.item}>
    <Typography
      variant="body1B"
      color="black-op-60"
      letterSpacing={-0.25}
      role="heading"
      style={styles.heading}
    >
      {tagGroup[0]?.mainCategoryName}
    </Typography>
    <InterestSubCategoryTagGroup
      tags={tagGroup.map(({ subCategoryTag }) => subCategoryTag)}
      onPress={(tag) => onUpdateSubCategoryTagGroup({ index, tag })}
    />
    <InterestKeywordTagGroup
      tags={tagGroup.find(({ subCategoryTag }) => subCategoryTag.isSelected)?.keywordTags ?? []}
      onPress={onUpdateKeywordTagGroup}
    />
  </View>
);

const styles = StyleSheet.create({
  item: { paddingVertical: 12, paddingHorizontal: 16 },
  heading: { marginBottom: 8 },
  keywords: { marginTop: 8 },
});
