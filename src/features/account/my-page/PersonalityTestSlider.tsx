import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslation } from 'react-i18next';

import type { QuestionRecord } from '@/core/api/records/question';
import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';
import { createTestSections } from '@/features/personality-tests/catalog/createTestSections';
import { useQnaTest } from '@/features/personality-tests/catalog/useQnaTest';
import { NavigationCell } from '@/ui/components/NavigationCell';
import { PersonalityTestCard } from '@/ui/components/PersonalityTestCard';
import { joinQueries, type DataQuery } from '@/ui/components/queryState';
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
  return (
    <View style={containerStyle}>
      <NavigationCell
        title={t('내 성향 알아보기.t')}
        onPress={() => safeRouter.navigate(ScreenName.PersonalityTestListScreen)}
      />
      <QueryView query={joinQueries(testList, syncList, results)}>
        {([personalityQuestions, syncQuestions]) => (
          <ScrollView
            horizontal
            bounces={false}
            showsHorizontalScrollIndicator={false}
            contentContainerStyle={styles.cards}
          >
            {createTestSections({
              personalityQuestions,
              syncQuestions,
              isCompleted: isCompletedTest,
            })
              .flatMap(({ data }) => data)
              .map((test) => (
                <PersonalityTestCard
                  key={test.categoryType}
                  item={test}
                  onPress={handleOpenQnaTestScreen}
                />
              ))}
          </ScrollView>
        )}
      </QueryView>
    </View>
  );
}

const styles = StyleSheet.create({ cards: { gap: 8, paddingHorizontal: 12 } });
