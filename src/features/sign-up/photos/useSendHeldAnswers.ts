import { useAtomValue } from 'jotai';

import { userEvent, UserEventTarget } from '@/core/analytics';
import { createAnswerSubmissionParams } from '@/features/personality-tests/catalog/testCompletion';
import { useAnswerMutation } from '@/features/personality-tests/catalog/useAnswerMutation';

import { profileQnaAtom, syncQnaAtom } from '../state/signupAtoms';

/** Sends the answers that earlier steps have kept on the device. The sign-up doesn't wait for them. */
export function useSendHeldAnswers() {
  const sync = useAtomValue(syncQnaAtom.value);
  const prompts = useAtomValue(profileQnaAtom.value);
  const { createTestAnswer, createProfilePromptAnswer, createQuestionParticipants } =
    useAnswerMutation();

  /** Puts the answers together; what it returns sends them. */
  return () => {
    const { postAnswerParams, postAnswerEventParams } = createAnswerSubmissionParams({
      answerList: sync.answers,
      qnaList: sync.list,
    });
    const promptAnswers = prompts.answers
      .filter(({ answer }) => answer !== '')
      .map(({ questionId, answer, priority, question }) => ({
        questionId,
        questionType: 'prompt' as const,
        answer,
        priority,
        question,
      }));

    const sendSyncAnswers = async () => {
      await createTestAnswer.mutateAsync(postAnswerParams);
      for (const [category, isFinished] of Object.entries(postAnswerEventParams)) {
        if (isFinished) createQuestionParticipants.mutate({ questionType: 'sync', category });
      }
      userEvent.log(
        'complete_sync_test',
        { source: 'sign_up_sync_test', ...postAnswerEventParams },
        [UserEventTarget.AMPLITUDE],
      );
    };

    return () => {
      // Refused answers can be given again in the app.
      if (postAnswerParams.answers.length > 0) sendSyncAnswers().catch(() => undefined);
      if (promptAnswers.length > 0) createProfilePromptAnswer.mutate({ answers: promptAnswers });
    };
  };
}
