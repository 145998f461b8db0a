import { SectionList, StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useSession } from '@/core/session';
import { NextPageFooter } from '@/ui/components/BasicFlatList';
import { joinLists } from '@/ui/components/queryState';
import { QueryView } from '@/ui/components/QueryView';
import { StackNavigationView } from '@/ui/components/StackNavigationView';
import { Typography } from '@/ui/components/Typography';

import { createTestSections } from './createTestSections';
import { TestListCard } from './TestListCard';
import { useQnaTest } from './useQnaTest';
import { useQuestionCountQuery } from './useQuestionCountQuery';
import { useQuestionListQuery } from './useQuestionListQuery';

/** All tests that can be taken, and those that the user has taken. */
export function PersonalityTestListScreen() {
  const { t } = useTranslation();
  const insets = useSafeAreaInsets();
  const { gender } = useSession();
  const filter = { targetGender: gender, options: { enabled: gender !== undefined } };
  const personality = useQuestionListQuery({ questionType: 'personality_test', ...filter });
  const sync = useQuestionListQuery({ questionType: 'sync', ...filter });
  const { data: counts } = useQuestionCountQuery();
  const {
    query: results,
    isCompletedTest,
    handleOpenQnaTestScreen,
  } = useQnaTest({
    target: 'me',
    from: 'my-page',
    eventContext: 'personalitytest_list',
  });
  const sections = createTestSections({
    personalityQuestions: results.data && personality.data,
    syncQuestions: sync.data,
    isCompleted: isCompletedTest,
  });
  const lists = joinLists([personality, sync, results], sections.length > 0);

  return (
    <StackNavigationView>
      <QueryView query={lists}>
        {() => (
          <SectionList
            sections={sections}
            keyExtractor={({ categoryType }) => categoryType}
            renderSectionHeader={({ section }) => (
              <View style={[styles.heading, section !== sections[0] && styles.laterHeading]}>
                <Typography variant="subtitleSb" role="heading">
                  {section.isCompleted ? t('참여 완료한 테스트.t') : t('성향 테스트.t')}
                </Typography>
              </View>
            )}
            renderItem={({ item }) => (
              <TestListCard
                test={item}
                participantCount={
                  counts &&
                  (counts.find(({ category }) => category === item.categoryType)?.count ?? 0)
                }
                onPress={handleOpenQnaTestScreen}
              />
            )}
            ListFooterComponent={<NextPageFooter query={lists} />}
            stickySectionHeadersEnabled={false}
            showsVerticalScrollIndicator={false}
            bounces={false}
            contentContainerStyle={{ paddingBottom: insets.bottom }}
          />
        )}
      </QueryView>
    </StackNavigationView>
  );
}

const styles = StyleSheet.create({
  heading: { paddingHorizontal: 16, paddingBottom: 16 },
  laterHeading: { marginTop: 20 },
});
