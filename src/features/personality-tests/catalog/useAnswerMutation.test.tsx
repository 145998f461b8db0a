import { act } from '@testing-library/react-native';

import { createQueryKey } from '@/core/api';
import { createTestServices } from '@/ui/hooks/__tests__/createTestServices';

import { useAnswerMutation } from './useAnswerMutation';

const profileKey = createQueryKey('MyProfile');
const listKey = createQueryKey('QuestionList', { questionType: 'prompt' });

const item = (questionId: number) => ({
  questionId,
  questionType: 'prompt' as const,
  question: `Question ${questionId}`,
  answer: `Answer ${questionId}`,
  priority: questionId,
});
const old = { ...item(1), answerId: 11 };

async function open() {
  const prompt = {
    postAnswer: jest.fn(async (_: object) => ({ data: { answerId: [12, 13] } })),
    deleteAnswer: jest.fn(async (_: object) => ({ data: {} })),
  };
  const { client, render } = createTestServices({ prompt });
  const nickname = 'Nari';
  client.setQueryData(profileKey, {
    data: { profile: { nickname, property: { mbti: 'enfp', promptAnswers: [old] } } },
  });
  client.setQueryData(listKey, []);
  const { now } = await render(() => useAnswerMutation());
  return {
    prompt,
    now,
    profile: () => client.getQueryData(profileKey),
    withAnswers: (promptAnswers: object[]) => ({
      data: { profile: { nickname, property: { mbti: 'enfp', promptAnswers } } },
    }),
    isListStale: () => client.getQueryState(listKey)?.isInvalidated,
  };
}

test('new prompt answers are sent without their questions and join the cached profile', async () => {
  const { prompt, now, profile, withAnswers, isListStale } = await open();
  const answers = [item(2), item(3)];
  await act(() => now().createProfilePromptAnswer.mutateAsync({ answers }));
  expect(prompt.postAnswer.mock.lastCall).toEqual([
    { answers: answers.map(({ question: _, ...sent }) => sent) },
  ]);
  expect(profile()).toEqual(
    withAnswers([old, { ...item(2), answerId: 12 }, { ...item(3), answerId: 13 }]),
  );
  expect(isListStale()).toBe(true);
});

test('a deleted answer leaves the cached profile, a refused deletion changes nothing', async () => {
  const { prompt, now, profile, withAnswers, isListStale } = await open();
  const remove = () =>
    act(() =>
      now()
        .removeProfilePromptAnswer.mutateAsync({ answerId: 11 })
        .catch(() => undefined),
    );
  prompt.deleteAnswer.mockRejectedValueOnce(new Error('refused'));
  await remove();
  expect(profile()).toEqual(withAnswers([old]));
  expect(isListStale()).toBe(false);
  await remove();
  expect(profile()).toEqual(withAnswers([]));
  expect(isListStale()).toBe(true);
});
