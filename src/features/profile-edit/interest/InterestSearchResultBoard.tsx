import { useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View, type FlatList } from 'react-native';

import type { KeywordCategory } from '@/core/api/records/resource';
import { useCountry } from '@/core/market';
import { SafeFlatList } from '@/ui/components/SafeFlatList';
import { TagItem, type Tag } from '@/ui/components/TagItem';
import { Typography } from '@/ui/components/Typography';
import { useTagNotification } from '@/ui/overlays';

import { InterestSearchResultEmptyView, WarningText } from './InterestSearchResultEmptyView';
import { InterestSearchResultListItem, type PickedKeyword } from './InterestSearchResultListItem';
import { isCustomKeyword } from './isCustomKeyword';
import { useInterestFuseSearch, type KeywordHitGroup } from './useInterestFuseSearch';

type InterestSearchResultBoardProps = {
  resource: readonly KeywordCategory[];
  searchKeyword: string;
  selectedKeywords: readonly string[];
  onToggleSearchKeywordSelection: (picked: PickedKeyword) => void;
};

/** What the search has found, and the typed word itself for those who miss it. */
export function InterestSearchResultBoard({
  resource,
  searchKeyword,
  selectedKeywords,
  onToggleSearchKeywordSelection,
}: InterestSearchResultBoardProps) {
  const { t } = useTranslation();
  const { country } = useCountry();
  const { open } = useTagNotification();
  const list = useRef<FlatList<KeywordHitGroup>>(null);
  const { data, searchResultKeywords } = useInterestFuseSearch({ resource, searchKeyword });
  const groups = data.filter(({ keywords }) =>
    keywords.some(({ keyword }) => !selectedKeywords.includes(keyword)),
  );
  const isKnown =
    searchResultKeywords.includes(searchKeyword) || selectedKeywords.includes(searchKeyword);

  useEffect(() => {
    list.current?.scrollToOffset({ offset: 0, animated: true });
  }, [searchKeyword]);

  const pickCustomKeyword = (tag: Tag) => {
    if (isCustomKeyword(tag.key, country)) onToggleSearchKeywordSelection({ tag });
    else open({ type: 'negative', message: t('한글로 된 단어만 등록할 수 있어요.t') });
  };

  if (searchKeyword === '') return <InterestSearchResultEmptyView text={<WarningText />} />;
  return (
    <SafeFlatList
      ref={list}
      data={groups}
      keyExtractor={({ mainCategory, subCategory }) => `${mainCategory}|${subCategory}`}
      renderItem={({ item }) => (
        <InterestSearchResultListItem
          item={item}
          selectedKeywords={selectedKeywords}
          onToggleSearchKeywordSelection={onToggleSearchKeywordSelection}
        />
      )}
      ListFooterComponent={
        isKnown ? null : (
          <View style={styles.offer}>
            <Typography variant="caption1LinkSb" color="black-op-40">
              {t('찾는 검색어가 없나요?.t')}
            </Typography>
            <TagItem
              type="outline"
              item={{ key: searchKeyword, text: searchKeyword }}
              onPress={pickCustomKeyword}
            />
          </View>
        )
      }
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={selectedKeywords.length > 0 && styles.belowStrip}
    />
  );
}

const styles = StyleSheet.create({
  offer: { alignItems: 'flex-start', gap: 8, paddingVertical: 12, paddingHorizontal: 16 },
  belowStrip: { paddingTop: 12 },
});
