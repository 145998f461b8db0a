import { createQueryKey } from '@/core/api';
import { safeRouter } from '@/core/navigation/safeRouter';
import { createTestServices } from '@/ui/hooks/__tests__/createTestServices';
import type { QnaTestItem } from '@/people/personality-tests/qnaTestList';

import { useQnaTest } from './useQnaTest';

const resource = {
  personalityTestDetail: {
    600: { id: 600, name: 'love_LCRO', syncType: 'LCRO', title: 'Guide' },
  },
};

const createProfile = (id: number, e?: number, mbti: string | null = 'enfp') => ({
  data: {
    profile: {
      id,
      property: { mbti, mbtiDetail: e === undefined ? undefined : { score: { e } } },
    },
  },
  meta: { resource },
});

/** The user has a love result and one that the resource lacks; the other user has none. */
const results: Record<number, object[]> = {
  1: [
    { id: 5, personalityTestId: 15, personalityTestDetailId: 600 },
    { id: 6, personalityTestId: 14, personalityTestDetailId: 999 },
  ],
  2: [],
};

async function open(target: number | 'me', e?: number, mbti?: string | null) {
  const { client, render } = createTestServices({
    personalityTest: {
      getPersonalityTestResult: async ({ profileId }: { profileId: number }) => ({
        data: results[profileId],
      }),
    },
  });
  client.setQueryData(createQueryKey('MyProfile'), createProfile(1, e, mbti));
  client.setQueryData(createQueryKey('UserProfile', { profileId: 2 }), createProfile(2));
  return render(() => useQnaTest({ target, from: 'my-page', eventContext: 'mypage' }));
}

const context = { from: 'my-page', eventContext: 'mypage' };

test.each<[QnaTestItem['questionType'], QnaTestItem['categoryType'], number | undefined, unknown]>([
  ['personality_test', 'mbti', -1, 'my-page/mbti-test/again'],
  ['personality_test', 'mbti', 12, 'my-page/mbti'],
  ['personality_test', 'mbti', undefined, 'my-page/mbti'],
  [
    'personality_test',
    'love',
    12,
    {
      pathname: 'qna-test/personality/result',
      params: { ...context, category: 'love', syncType: 'LCRO' },
    },
  ],
  [
    'personality_test',
    'fetish',
    12,
    { pathname: 'qna-test/personality', params: { ...context, categoryType: 'fetish' } },
  ],
  [
    'sync',
    'touch',
    12,
    {
      pathname: 'prompt/sync-qna',
      params: { categoryType: 'touch', hasIntro: 'true', eventLogSource: 'sync_test_individual' },
    },
  ],
])('%s %s with the score %s opens %j', async (questionType, categoryType, e, target) => {
  const navigate = jest.spyOn(safeRouter, 'navigate').mockReturnValue(undefined);
  const { now } = await open('me', e);
  now().handleOpenQnaTestScreen({ questionType, categoryType });
  expect(navigate.mock.lastCall).toEqual([target]);
});

test('a profile without an MBTI type leads into the test', async () => {
  const navigate = jest.spyOn(safeRouter, 'navigate').mockReturnValue(undefined);
  const { now } = await open('me', undefined, null);
  expect(now().isCompletedMbti).toBe(false);
  now().handleOpenQnaTestScreen({ questionType: 'personality_test', categoryType: 'mbti' });
  expect(navigate.mock.lastCall).toEqual(['my-page/mbti-test/again']);
});

test("another user's tests are theirs", async () => {
  const { now } = await open(2);
  expect(now().isCompletedPersonalityTest('love')).toBe(false);
});
