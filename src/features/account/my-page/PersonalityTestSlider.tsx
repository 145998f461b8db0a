import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslation } from 'react-i18next';

import type { QuestionRecord } from '@/core/api/records/question';
import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';
import { createTestSections } from '@/features/personality-tests/catalog/createTestSections';
import { useQnaTest } from '@/features/personality-tests/catalog/useQnaTest';
import { NextPageFooter } from '@/ui/components/BasicFlatList';
import { NavigationCell } from '@/ui/components/NavigationCell';
import { PersonalityTestCard } from '@/ui/components/PersonalityTestCard';
import { joinLists, rowsAtHand, type DataQuery } from '@/ui/components/queryState';
import { QueryView } from '@/ui/components/QueryView';

type PersonalityTestSliderProps = {
  containerStyle?: StyleProp<ViewStyle>;
  testList: DataQuery<QuestionRecord[]>;
  syncList: DataQuery<QuestionRecord[]>;
};

/** The tests, those that the user hasn't taken yet first. */
export function PersonalityTestSlider({
  containerStyle,
  testList,
  syncList,
}: PersonalityTestSliderProps) {
  const { t } = useTranslation();
  const {
    query: results,
    isCompletedTest,
    handleOpenQnaTestScreen,
  } = useQnaTest({
    target: 'me',
    from: 'my-page',
    eventContext: 'mypage_personalitytest_list',
  });
  const tests = createTestSections({
    personalityQuestions: results.data && testList.data,
    syncQuestions: syncList.data,
    isCompleted: isCompletedTest,
  }).flatMap(({ data }) => data);
  const lists = joinLists([testList, syncList, results], tests.length > 0);
  return (
    <View style={containerStyle}>
      <NavigationCell
        title={t('내 성향 알아보기.t')}
        onPress={() => safeRouter.navigate(ScreenName.PersonalityTestListScreen)}
      />
      <QueryView query={tests.length > 0 ? rowsAtHand : lists}>
        {() => (
          <ScrollView
            horizontal
            bounces={false}
            showsHorizontalScrollIndicator={false}
            contentContainerStyle={styles.cards}
          >
            {tests.map((test) => (
              <PersonalityTestCard
                key={test.categoryType}
                item={test}
                onPress={handleOpenQnaTestScreen}
              />
            ))}
          </ScrollView>
        )}
      </QueryView>
      <NextPageFooter query={lists} />
    </View>
  );
}

const styles = StyleSheet.create({ cards: { gap: 8, paddingHorizontal: 12 } });
