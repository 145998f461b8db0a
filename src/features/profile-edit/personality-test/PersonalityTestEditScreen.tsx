import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { SectionList, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useCountry } from '@/core/market';
import { useProfileMutation } from '@/core/profile/useProfileMutation';
import { useMyProfile } from '@/core/session';
import { createMbtiEntry } from '@/features/personality-tests/catalog/createActivatedTests';
import { useAddedPersonalityTest } from '@/features/personality-tests/catalog/useAddedPersonalityTest';
import { ActivitySpinner } from '@/ui/components/ActivitySpinner';
import { PersonalityTestListItem } from '@/ui/components/PersonalityTestListItem';
import { joinQueries } from '@/ui/components/queryState';
import { QueryView } from '@/ui/components/QueryView';
import { Stack } from '@/ui/components/Stack';
import { Typography } from '@/ui/components/Typography';
import { useTagNotification } from '@/ui/overlays';

import { useEditToasts } from '../useEditToasts';
import { useSpacedName } from '../useSpacedName';
import {
  convertPersonalityTestIdsToDisplayItems,
  createTags,
  createVisibility,
  toggleVisibility,
  type TestVisibility,
} from './testVisibility';
import { useSaveOnLeaving } from './useSaveOnLeaving';

const nothing: TestVisibility = { publicIds: [], privateIds: [] };

/** Which test results the profile shows. There is no button: leaving saves. */
export function PersonalityTestEditScreen() {
  const { t } = useTranslation();
  const { isJapan } = useCountry();
  const { bottom } = useSafeAreaInsets();
  const { data: myProfile, isFetchedAfterMount } = useMyProfile({ enabled: true, staleTime: 0 });
  const { query, addedPersonalityDetails: results } = useAddedPersonalityTest({
    enabled: isFetchedAfterMount,
  });
  const shown = myProfile?.custom.personalityTestDetails ?? [];
  const [visibility, setVisibility] = useState<TestVisibility>();
  // An older profile could lack a result that has been published meanwhile, and would hide it again.
  if (!visibility && isFetchedAfterMount && results.length > 0) {
    setVisibility(createVisibility(shown, results));
  }
  const { publicIds, privateIds } = visibility ?? nothing;

  const { updateProfile } = useProfileMutation();
  const { open } = useTagNotification();
  const { showFailed } = useEditToasts();
  const spaced = useSpacedName();
  const shownIds = shown.map(({ personalityTestId }) => personalityTestId);
  const hasChanges = visibility !== undefined && publicIds.join() !== shownIds.join();
  const isSaving = useSaveOnLeaving(hasChanges, async () => {
    try {
      const personalityTestTags = createTags(publicIds, results);
      await updateProfile.mutateAsync({ property: { personalityTestTags } });
      open({ type: 'positive', message: t('성향 테스트 결과가 수정되었어요.t') });
      return true;
    } catch {
      showFailed(spaced(t('성향 테스트 결과.t')));
      return false;
    }
  });

  const mbtiEntry = {
    ...createMbtiEntry(myProfile?.data.profile.property.mbti, isJapan),
    isRequired: true,
  };
  const toItems = (ids: readonly number[]) =>
    convertPersonalityTestIdsToDisplayItems(ids, results, isJapan);
  const sections = [
    { title: t('프로필 공개.t'), isPublic: true, data: [mbtiEntry, ...toItems(publicIds)] },
    { title: t('비공개.t'), isPublic: false, data: toItems(privateIds) },
  ].filter(({ data }) => data.length > 0);

  return (
    <Stack.View
      title={t('성향 테스트 결과.t')}
      HeaderRightComponent={isSaving && <ActivitySpinner style={styles.spinner} />}
    >
      <QueryView query={joinQueries(query)}>
        {() => (
          <SectionList
            sections={sections}
            keyExtractor={({ id }) => String(id)}
            stickySectionHeadersEnabled={false}
            bounces={false}
            showsVerticalScrollIndicator={false}
            contentContainerStyle={[styles.content, { paddingBottom: bottom + 8 }]}
            renderSectionHeader={({ section }) => (
              <Typography
                variant="bigBody2Sb"
                role="heading"
                style={[styles.heading, section !== sections[0] && styles.laterHeading]}
              >
                {section.title}
              </Typography>
            )}
            renderItem={({ item, section }) => (
              <PersonalityTestListItem
                item={item}
                isShowPublicTag
                isPublic={section.isPublic}
                onPressItem={({ id }) =>
                  setVisibility((current) => current && toggleVisibility(current, id))
                }
              />
            )}
          />
        )}
      </QueryView>
    </Stack.View>
  );
}

const styles = StyleSheet.create({
  spinner: { marginRight: 12 },
  content: { paddingTop: 8, paddingHorizontal: 16 },
  heading: { paddingVertical: 8 },
  laterHeading: { marginTop: 12 },
});
