import { useAtomValue } from 'jotai';
import { useTranslation } from 'react-i18next';

import { userEvent, UserEventTarget } from '@/core/analytics';
import { sleep } from '@/core/sleep';
import { createAnswerSubmissionParams } from '@/features/personality-tests/catalog/testCompletion';
import { useAnswerMutation } from '@/features/personality-tests/catalog/useAnswerMutation';
import { useTagNotification } from '@/ui/overlays';

import { profileQnaAtom, syncQnaAtom } from '../state/signupAtoms';

/** Nobody asks for these answers again by themselves, so a short outage must not lose them. */
const SECOND_TRY_MS = 3000;

/** What the server has, or is being sent: photos that fail bring the user here again. */
const handedIn = new WeakSet<object>();

/** Sends the answers that earlier steps have kept on the device. The sign-up doesn't wait for them. */
export function useSendHeldAnswers() {
  const sync = useAtomValue(syncQnaAtom.value);
  const prompts = useAtomValue(profileQnaAtom.value);
  const { createTestAnswer, createProfilePromptAnswer, createQuestionParticipants } =
    useAnswerMutation();
  const { t } = useTranslation();
  const toast = useTagNotification();

  const deliver = async (held: object, send: () => Promise<unknown>) => {
    if (handedIn.has(held)) return;
    handedIn.add(held);
    try {
      await send().catch(() => sleep(SECOND_TRY_MS).then(send));
    } catch {
      handedIn.delete(held);
      // They can be given again in the app.
      toast.open({ type: 'negative', message: t('일시적인 오류가 발생했어요.t') });
    }
  };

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
      if (postAnswerParams.answers.length > 0) void deliver(sync, sendSyncAnswers);
      if (promptAnswers.length > 0) {
        void deliver(prompts, () =>
          createProfilePromptAnswer.mutateAsync({ answers: promptAnswers }),
        );
      }
    };
  };
}
