import type { MyProfileProperty } from '@/core/api/records/profile';
import { safeRouter, type RouteTarget } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';
import { useProfile } from '@/core/session';
import type { QnaTestItem } from '@/people/personality-tests/qnaTestList';

import { isQnaTestCompleted, type QnaTestEntry } from './testCompletion';
import { useAddedPersonalityTest } from './useAddedPersonalityTest';

/** Where a test's result page leads back to. */
export type TestReturn = {
  pathname: string;
  params?: Record<string, unknown>;
  /** Queries that are fetched again before the return. */
  invalidateQueryKey?: readonly unknown[];
};

type QnaTestOptions = {
  /** Another user's profile id. */
  target: number | 'me';
  /** Where the user starts from. */
  from: string;
  /** For the analytics of the test's screens. */
  eventContext?: string;
};

/** The router decodes "%" once more than it encodes it; as JSON escapes these signs hold. */
const toParam = (record: TestReturn) => JSON.stringify(record).replaceAll('%', '\\u0025');

/** Leads into tests and to their results. */
export function useQnaTest({ target, from, eventContext }: QnaTestOptions) {
  const { data: body } = useProfile(target);
  const { addedPersonalityDetails, query } = useAddedPersonalityTest({ enabled: true, target });
  const property: MyProfileProperty | undefined = body?.data.profile.property;
  /** Types that were picked by hand have no scores, and a sign-up can end without any type. */
  const isCompletedMbti =
    property === undefined || (Boolean(property.mbti) && property.mbtiDetail?.score?.e !== -1);

  const findAdded = (categoryType: string) =>
    addedPersonalityDetails.find((added) => added.categoryType === categoryType);
  const isCompletedPersonalityTest = (categoryType: string) =>
    findAdded(categoryType) !== undefined;
  const isCompletedTest = ({ questionType, categoryType, data }: QnaTestEntry) => {
    if (questionType === 'sync') return isQnaTestCompleted(data);
    return categoryType === 'mbti' ? isCompletedMbti : isCompletedPersonalityTest(categoryType);
  };

  const handleOpenMbtiTestResultScreen = (params?: Record<string, unknown>) => {
    const target: RouteTarget = params
      ? { pathname: ScreenName.ProfileMbtiScreen, params }
      : ScreenName.MyPageMbtiScreen;
    safeRouter.navigate(target);
  };

  const handleOpenPersonalityTestResultScreen = ({ categoryType }: { categoryType: string }) => {
    const syncType = findAdded(categoryType)?.syncType;
    if (!syncType) return;
    safeRouter.navigate({
      pathname: ScreenName.PersonalityQnaTestResultScreen,
      params: { category: categoryType, syncType, from, eventContext },
    });
  };

  const handleOpenPersonalityTestScreen = ({
    categoryType,
    returnTo,
  }: {
    categoryType: string;
    returnTo?: TestReturn;
  }) =>
    safeRouter.navigate({
      pathname: ScreenName.PersonalityQnaTestScreen,
      params: { from, categoryType, eventContext, returnTo: returnTo && toParam(returnTo) },
    });

  const handleOpenQnaTestScreen = ({
    questionType,
    categoryType,
  }: Pick<QnaTestItem, 'questionType' | 'categoryType'>) => {
    if (questionType === 'sync') {
      safeRouter.navigate({
        pathname: ScreenName.SyncPromptQnaScreen,
        params: { categoryType, hasIntro: 'true', eventLogSource: 'sync_test_individual' },
      });
    } else if (categoryType === 'mbti') {
      if (isCompletedMbti) handleOpenMbtiTestResultScreen();
      else safeRouter.navigate(ScreenName.MyPageMbtiTestAgainScreen);
    } else if (isCompletedPersonalityTest(categoryType)) {
      handleOpenPersonalityTestResultScreen({ categoryType });
    } else {
      handleOpenPersonalityTestScreen({ categoryType });
    }
  };

  return {
    /** Without it nobody knows which tests are completed. */
    query,
    isCompletedMbti,
    isCompletedPersonalityTest,
    isCompletedSyncTest: isQnaTestCompleted,
    isCompletedTest,
    handleOpenMbtiTestResultScreen,
    handleOpenPersonalityTestResultScreen,
    handleOpenPersonalityTestScreen,
    handleOpenQnaTestScreen,
  };
}
