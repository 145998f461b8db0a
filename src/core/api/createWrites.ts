import { raceTimeout } from '@/core/raceTimeout';

import { ApiError } from './ApiError';
import { isAnswerLost } from './lostAnswer';
import type { LostAnswer } from './lostAnswer';
import { getErrorType } from './serverError';

/** Milliseconds. The user has waited for the write itself already. */
const LOOK_UP_TIMEOUT = 15_000;

const doneBefore: readonly (string | undefined)[] = [
  'already_done_error',
  'duplicate_error',
  'not_found_error',
];

/** Carries out writes so that none is told as failed, or done twice, because its answer was lost. */
export function createWrites({ onPaymentUnclear }: { onPaymentUnclear: () => void }) {
  /** Those that the server may have carried out unheard, until it has said so. */
  const unheard = new Set<string>();

  return {
    forget: () => unheard.clear(),

    /** Two writes of the same `name` ask for the same. */
    async carryOut<Answer>(
      name: string,
      write: LostAnswer<Answer>,
      send: () => Promise<Answer>,
    ): Promise<Answer> {
      const lookUp = async () => {
        if (write.lostAnswer === 'repeat') return undefined;
        return raceTimeout(write.lookUp(), LOOK_UP_TIMEOUT).catch((error: unknown) => {
          throw error instanceof ApiError ? error : new ApiError(error);
        });
      };
      const heard = (answer: Answer) => {
        unheard.delete(name);
        return answer;
      };

      const mayBeDone = unheard.has(name);
      const earlier = mayBeDone ? await lookUp() : undefined;
      if (earlier !== undefined) return heard(earlier);
      try {
        return heard(await send());
      } catch (error) {
        if (!isAnswerLost(error)) {
          const isDone = mayBeDone && doneBefore.includes(getErrorType(error));
          if (isDone && write.answerIfDone !== undefined) return heard(write.answerIfDone);
          throw error;
        }
        unheard.add(name);
        if (write.lostAnswer === 'paid') onPaymentUnclear();
        const found = await lookUp().catch(() => undefined);
        if (found === undefined) throw error;
        return heard(found);
      }
    },
  };
}
