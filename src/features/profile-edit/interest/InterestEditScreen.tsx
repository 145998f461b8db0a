import { useNavigation } from 'expo-router';
import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import type { KeywordCategory } from '@/core/api/records/resource';
import { useParams } from '@/core/navigation/useParams';
import { useProfileMutation } from '@/core/profile/useProfileMutation';
import { useMyProfile } from '@/core/session';
import { sleep } from '@/core/sleep';
import { deviceKeyboard } from '@/platform/keyboard';
import { KeyboardAvoidingView } from '@/ui/components/KeyboardAvoidingView';
import { SearchBar, type SearchBarHandle } from '@/ui/components/SearchBar';
import { Stack } from '@/ui/components/Stack';
import { useFocusedBackHandler } from '@/ui/hooks/useFocusedBackHandler';
import { useIsFocused } from '@/ui/hooks/useIsFocused';
import { gestureOptions } from '@/ui/navigation/stackPresets';
import { useTagNotification } from '@/ui/overlays';

import { readTagEditorParams } from '../flow/readTagEditorParams';
import { getEditTagCategoryMap } from '../flow/tagCategories';
import { useTagList } from '../flow/useTagList';
import { InterestBottomActionButton } from './InterestBottomActionButton';
import { InterestSearchResultBoard } from './InterestSearchResultBoard';
import type { PickedKeyword } from './InterestSearchResultListItem';
import { InterestSelectedKeywordList } from './InterestSelectedKeywordList';
import { InterestTagGroupList, type InterestTagGroupListHandle } from './InterestTagGroupList';
import { findCustomKeywords, groupCategoryByMain } from './keywordCatalogue';
import type { DelayedScroll } from './useDelayedScroll';

const MAX_KEYWORD_LENGTH = 15;
/** Each change is drawn before the next one. */
const STEP_MS = 200;

const noKeywords: readonly string[] = [];
const noCatalogue: readonly KeywordCategory[] = [];

/** Chooses what the user likes, or dislikes, from the catalogue or in their own words. */
export function InterestEditScreen() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const { open } = useTagNotification();
  const params = readTagEditorParams(useParams().payload, ['interest', 'avoid']);
  const { key, limit } = params;
  const { name: title, propertyKey } = getEditTagCategoryMap()[key];

  const { data: myProfile } = useMyProfile({ enabled: true, staleTime: 0 });
  const resource = myProfile?.meta?.resource[key] ?? noCatalogue;
  const stored = myProfile?.data.profile.property[propertyKey] ?? noKeywords;
  const groups = groupCategoryByMain(resource);
  const { createResource } = useProfileMutation();
  const { selection, toggle, ...saving } = useTagList({ params, title, stored });

  const [isSearching, setIsSearching] = useState(false);
  const [searchKeyword, setSearchKeyword] = useState('');
  const searchBar = useRef<SearchBarHandle>(null);
  const strip = useRef<DelayedScroll>(null);
  const browser = useRef<InterestTagGroupListHandle>(null);

  const endSearch = () => {
    setIsSearching(false);
    searchBar.current?.reset();
  };

  // A sideways swipe belongs to the strip of chosen words.
  useEffect(() => navigation.setOptions(gestureOptions(false)), [navigation]);

  useFocusedBackHandler(() => {
    if (!isFocused || !isSearching) return false;
    endSearch();
    return true;
  });

  const canToggle = (keyword: string) => {
    if (selection.includes(keyword) || selection.length < limit) return true;
    open({
      type: 'negative',
      message: t('최대 {{value}}개 까지 선택할 수 있어요.t', { value: limit }),
    });
    return false;
  };

  const toggleAndShow = (keyword: string) => {
    toggle(keyword);
    void strip.current?.scrollToEnd({ delay: STEP_MS });
  };

  const pick = async ({ tag, mainCategoryName, subCategoryName }: PickedKeyword) => {
    deviceKeyboard.dismiss();
    if (!canToggle(tag.key)) return;
    endSearch();
    await sleep(STEP_MS);
    toggleAndShow(tag.key);
    if (!subCategoryName) return;
    await sleep(STEP_MS);
    browser.current?.scrollToSubcategoryAndOpen({
      index: groups.findIndex((group) => group.mainCategoryName === mainCategoryName),
      tag: { key: subCategoryName, text: subCategoryName },
    });
  };

  const save = async () => {
    await saving.save(propertyKey);
    const keywords = findCustomKeywords({ keywords: selection, resource });
    // Nobody waits for it, and the profile holds the words either way.
    if (keywords.length > 0) createResource.mutate({ keywords });
  };

  const toggleTag = (tag: { key: string }) => {
    if (canToggle(tag.key)) toggleAndShow(tag.key);
  };

  return (
    <Stack.View title={title} backButtonType={isSearching ? 'none' : 'back'}>
      <KeyboardAvoidingView style={styles.fill}>
        <View style={styles.search}>
          <SearchBar
            ref={searchBar}
            placeholder={t('검색하거나 직접 추가하기.t')}
            maxLength={MAX_KEYWORD_LENGTH}
            onChangeSearchKeyword={setSearchKeyword}
            onFocus={() => setIsSearching(true)}
            onBlur={() => searchKeyword === '' && endSearch()}
            onReset={() => setIsSearching(false)}
          />
        </View>
        <InterestSelectedKeywordList
          ref={strip}
          keywords={selection}
          limit={limit}
          onToggleKeywordSelection={toggleTag}
        />
        {isSearching ? (
          <InterestSearchResultBoard
            resource={resource}
            searchKeyword={searchKeyword}
            selectedKeywords={selection}
            onToggleSearchKeywordSelection={pick}
          />
        ) : (
          <>
            <InterestTagGroupList
              ref={browser}
              interestList={groups}
              selectedKeywords={selection}
              onToggleKeywordSelection={toggleTag}
            />
            <InterestBottomActionButton
              label={saving.label}
              disabled={saving.isDisabled}
              isLoading={saving.isSaving}
              onPress={save}
            />
          </>
        )}
      </KeyboardAvoidingView>
    </Stack.View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  search: { paddingVertical: 8, paddingHorizontal: 16 },
});
