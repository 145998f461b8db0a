import { useTranslation } from 'react-i18next';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import type { PopularTag, TagCategory, TagSearch } from '@/core/api/records/tag';
import { getEditTagCategoryMap } from '@/features/profile-edit/flow/tagCategories';
import { BasicFlatList } from '@/ui/components/BasicFlatList';
import type { DataQuery } from '@/ui/components/queryState';
import { TagGroup } from '@/ui/components/TagGroup';
import { Typography } from '@/ui/components/Typography';

const order = ['mbti', 'datingStyle', 'interest', 'avoid', 'lifestyle'] as const;

type Section = { category: TagCategory; displayName: string; tags: PopularTag[] };

function getSections(meta: TagSearch['meta']): Section[] {
  const categories = getEditTagCategoryMap();
  return order
    .map((category) => ({
      category,
      displayName: categories[category].name,
      tags: meta?.[category] ?? [],
    }))
    .filter(({ tags }) => tags.length > 0);
}

type PopularTagsProps = {
  query: DataQuery<{ data: TagSearch }>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  onPressTag: (tag: PopularTag & { category: TagCategory }) => void;
};

/** What others look for, until the user has typed something. */
export function PopularTags({ query, contentContainerStyle, onPressTag }: PopularTagsProps) {
  const { t } = useTranslation();
  return (
    <BasicFlatList
      query={query}
      data={getSections(query.data?.data.meta)}
      emptyComponent={null}
      keyExtractor={({ category }) => category}
      headerComponent={
        <Typography variant="bigBody2Sb" role="heading" style={styles.heading}>
          {t('인기 태그.t')}
        </Typography>
      }
      renderItem={({ item: { category, displayName, tags } }) => (
        <View style={styles.section}>
          <View style={styles.name}>
            <Typography variant="caption1M" color="black-op-40">
              {displayName}
            </Typography>
          </View>
          <TagGroup
            tagType="fill"
            tags={tags.map((tag) => ({
              key: String(tag.tagId),
              text: category === 'mbti' ? tag.name.toUpperCase() : tag.name,
              tag,
            }))}
            onPress={({ tag }) => onPressTag({ ...tag, category })}
          />
        </View>
      )}
      bounces={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={contentContainerStyle}
    />
  );
}

const styles = StyleSheet.create({
  heading: { paddingHorizontal: 16, paddingTop: 16, paddingBottom: 4 },
  section: { paddingHorizontal: 16, paddingBottom: 12 },
  name: { height: 34, justifyContent: 'center' },
});
