import { act, waitFor } from '@testing-library/react-native';
import { getDefaultStore } from 'jotai';

import { userEvent } from '@/core/analytics';
import { createQueryKey } from '@/core/api';
import { initI18n } from '@/core/i18n';
import type { QuestionRecord } from '@/core/api/records/question';
import { createTestServices } from '@/ui/hooks/__tests__/createTestServices';

import { profileQnaAtom, resetAllSignupAtoms, syncQnaAtom } from '../state/signupAtoms';
import { useCompleteSignUp } from './useCompleteSignUp';
import { useSendHeldAnswers } from './useSendHeldAnswers';

jest.mock('@/core/sleep', () => ({ sleep: async () => undefined }));
const mockStoreSession = jest.fn(async (_: object) => undefined);
jest.mock('@/core/session', () => ({
  ...jest.requireActual<object>('@/core/session'),
  useSession: () => ({ storeSession: mockStoreSession }),
}));

const profileKey = createQueryKey('MyProfile');
const log = jest.spyOn(userEvent, 'log').mockReturnValue(undefined);
const putUserProperties = jest.spyOn(userEvent, 'putUserProperties').mockReturnValue(undefined);

beforeAll(() => initI18n('ko'));
beforeEach(() => jest.clearAllMocks());
afterEach(() => act(resetAllSignupAtoms));

describe('the answers that are held on the device', () => {
  const question = (id: number, categoryType: string): QuestionRecord => ({
    id,
    categoryType,
    questionType: 'sync',
    questionGroup: 'sync',
    category: categoryType,
    question: `Question ${id}`,
    answer: ['yes', 'no'],
    priority: id,
  });
  const prompt = (questionId: number, answer: string) => ({
    questionId,
    questionType: 'prompt',
    answer,
    priority: 1,
    question: 'Why?',
    answerId: questionId,
  });

  async function send(refusal?: Error) {
    const server = {
      postAnswer: jest.fn(async (_: object) => ({ data: { answerId: [] } })),
      postQuestionParticipants: jest.fn(async (_: object) => ({ data: {} })),
    };
    if (refusal) server.postAnswer.mockRejectedValueOnce(refusal);
    const { now } = await createTestServices({ prompt: server }).render(() => useSendHeldAnswers());
    await act(async () => now()()());
    return server;
  }

  test('go out without unfinished tests and empty texts', async () => {
    const store = getDefaultStore();
    store.set(syncQnaAtom.value, {
      list: [question(1, 'touch'), question(2, 'touch'), question(3, 'money')],
      answers: [1, 0, null],
      index: 2,
    });
    store.set(profileQnaAtom.value, { list: [], answers: [prompt(7, 'Tea'), prompt(8, '')] });
    const { postAnswer, postQuestionParticipants } = await send();

    const sync = { questionType: 'sync', questionGroup: 'sync', category: 'touch' };
    expect(postAnswer.mock.calls).toEqual([
      [
        {
          answers: [
            { ...sync, questionId: 1, answer: 'no', priority: 1 },
            { ...sync, questionId: 2, answer: 'yes', priority: 2 },
          ],
        },
      ],
      [{ answers: [{ questionId: 7, questionType: 'prompt', answer: 'Tea', priority: 1 }] }],
    ]);
    expect(postQuestionParticipants.mock.calls).toEqual([
      [{ questionType: 'sync', category: 'touch' }],
    ]);
    expect(log.mock.calls).toEqual([
      [
        'complete_sync_test',
        { source: 'sign_up_sync_test', touch: true, money: false },
        ['amplitude'],
      ],
    ]);
  });

  test('are sent once more after a refusal', async () => {
    getDefaultStore().set(profileQnaAtom.value, { list: [], answers: [prompt(7, 'Tea')] });
    const { postAnswer } = await send(new Error('down'));
    await waitFor(() => expect(postAnswer).toHaveBeenCalledTimes(2));
  });

  test('are no reason to call the server when there are none', async () => {
    const { postAnswer } = await send();
    expect(postAnswer).not.toHaveBeenCalled();
    expect(log).not.toHaveBeenCalled();
  });
});

describe('once the photos are with the server', () => {
  async function complete(postGateway: () => Promise<object>, gender?: string) {
    const { client, render } = createTestServices({ auth: { postGateway } });
    if (gender) client.setQueryData(profileKey, { data: { profile: { gender } } });
    await render(() => useCompleteSignUp(true));
    return log.mock.calls.map(([event]) => event);
  }

  test('the new user state comes from the server', async () => {
    const events = await complete(async () => ({ data: { userState: 'active' } }), 'F');
    expect(events).toEqual(['complete_signup', 'complete_signup_female']);
    expect(mockStoreSession).not.toHaveBeenCalled();
  });

  test('a user whose state stays unknown waits for the review', async () => {
    const events = await complete(() => Promise.reject(new Error('down')));
    expect(events).toEqual(['complete_signup']);
    await waitFor(() => expect(mockStoreSession).toHaveBeenCalledWith({ userState: 'review' }));
    expect(putUserProperties).toHaveBeenCalledWith({ account_status: 'review' });
  });
});
