import { ScrollView, StyleSheet } from 'react-native';
import { useTranslation } from 'react-i18next';

import { sleep } from '@/core/sleep';
import { getQnaTestItem } from '@/people/personality-tests/qnaTestList';
import { useQnaTest, type TestReturn } from '@/features/personality-tests/catalog/useQnaTest';
import { PersonalityTestCard } from '@/ui/components/PersonalityTestCard';
import { useBottomSheet } from '@/ui/sheets';

import { useCommunityMetadataQuery } from './useCommunityMetadataQuery';

const BEFORE_TEST_MS = 200;

type OpenTestOptions = { from?: string; eventContext?: string };

type LockedCategory = {
  /** Its name. */
  category: string;
  title: string;
  /** Where to go on after the test. */
  returnTo?: TestReturn;
};

/** Offers the tests that open a category. */
export function useCommunityOpenPersonalityTest({
  from = 'community',
  eventContext = 'community_main_locked',
}: OpenTestOptions = {}) {
  const { t } = useTranslation();
  const { open, close } = useBottomSheet();
  const { data: metadata } = useCommunityMetadataQuery();
  const { handleOpenPersonalityTestScreen } = useQnaTest({ target: 'me', from, eventContext });

  const openBottomSheet = ({ category, title, returnTo }: LockedCategory) => {
    const { allowedTagTypes = [] } =
      metadata?.categories.find(({ name }) => name === category) ?? {};
    const tests = allowedTagTypes.flatMap((type) => getQnaTestItem(type) ?? []);

    const startTest = async (categoryType: string) => {
      close();
      await sleep(BEFORE_TEST_MS);
      handleOpenPersonalityTestScreen({ categoryType, returnTo });
    };

    open({
      title,
      Body1Component: (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.cards}
        >
          {tests.map((test) => (
            <PersonalityTestCard
              key={test.categoryType}
              item={test}
              onPress={({ categoryType }) => void startTest(categoryType)}
            />
          ))}
        </ScrollView>
      ),
      secondaryButton: { label: t('다음에 할게요.t'), onPress: () => true },
    });
  };

  return { openBottomSheet };
}

const styles = StyleSheet.create({
  cards: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: 10,
    paddingHorizontal: 16,
    paddingTop: 20,
  },
});
