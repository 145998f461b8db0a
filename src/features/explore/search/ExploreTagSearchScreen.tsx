import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { deviceKeyboard } from '@/platform/keyboard';
import { SearchBar } from '@/ui/components/SearchBar';
import { Stack } from '@/ui/components/Stack';
import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';

import { ExploreTagList } from '../list/ExploreTagList';
import { useExploreNavigation } from '../tags/useExploreNavigation';
import { PopularTags } from './PopularTags';
import { useExploreTagSearchList } from './useExploreTagSearchList';

/** As long as the longest names of tags. */
const KEYWORD_LENGTH = 15;

const forTheWholeRun = { staleTime: Infinity, gcTime: Infinity };

export function ExploreTagSearchScreen() {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const [searchKeyword, setSearchKeyword] = useState('');
  const { navigateToExploreTagDetail } = useExploreNavigation();
  const popular = useExploreTagSearchList({
    keyword: '',
    needMeta: true,
    enabled: true,
    timeConfig: forTheWholeRun,
  });
  const found = useExploreTagSearchList({
    keyword: searchKeyword,
    enabled: searchKeyword !== '',
  });
  const bottomSpace = { paddingBottom: bottom + 8 };
  const nothingFound = t('검색 결과가 없습니다\n다른 키워드로 다시 검색해보세요.t');

  return (
    <Stack.View title={t('검색.t')} backButtonType="back">
      <SearchBar
        placeholder={t('취향 맞는 관심사를 찾아보세요.t')}
        maxLength={KEYWORD_LENGTH}
        autoFocus
        onChangeSearchKeyword={setSearchKeyword}
        containerStyle={styles.searchBar}
      />
      <View style={styles.body}>
        {searchKeyword === '' ? (
          <PopularTags
            query={popular.query}
            onPressTag={navigateToExploreTagDetail}
            contentContainerStyle={bottomSpace}
          />
        ) : (
          <ExploreTagList
            {...found}
            onPressItem={({ item }) => navigateToExploreTagDetail(item)}
            contentContainerStyle={bottomSpace}
            emptyComponent={
              <Touchable
                role="none"
                label={nothingFound}
                onPress={deviceKeyboard.dismiss}
                style={[styles.empty, bottomSpace]}
              >
                <Typography variant="bigBody3M" color="black-op-40" align="center">
                  {nothingFound}
                </Typography>
              </Touchable>
            }
          />
        )}
      </View>
    </Stack.View>
  );
}

const styles = StyleSheet.create({
  searchBar: { marginHorizontal: 16, marginVertical: 8 },
  body: { flex: 1 },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 16 },
});
