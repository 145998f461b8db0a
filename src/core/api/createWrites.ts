import { AxiosError } from 'axios';

import { raceTimeout } from '@/core/raceTimeout';

import { ApiError } from './ApiError';
import { isAnswerLost } from './lostAnswer';
import type { LookUp, LostAnswer } from './lostAnswer';
import type { QueryKeyName } from './queryKey';
import { getErrorDescription, getErrorType } from './serverError';

/** Milliseconds. The user has waited for the write itself already. */
const LOOK_UP_TIMEOUT = 15_000;

const doneBefore: readonly (string | undefined)[] = [
  'already_done_error',
  'duplicate_error',
  'not_found_error',
];

/** For reports of the board the server has words only. */
const saysThatItIsDone = (error: unknown) =>
  doneBefore.includes(getErrorType(error)) ||
  getErrorDescription(error)?.startsWith('Already reported') === true;

/** A server in trouble, or one that takes a minute, wants no second call at once. */
const isLineBroken = (error: unknown) =>
  getErrorType(error) === undefined &&
  !(error instanceof ApiError && error.code === AxiosError.ECONNABORTED);

/** Carries out writes so that none is told as failed, or done twice, because its answer was lost. */
export function createWrites({ renew }: { renew: (name: QueryKeyName) => void }) {
  /** Those that the server may have carried out unheard, until it has said so, with the first look-up of each. */
  let unheardOfUser = new Map<string, LookUp<unknown> | undefined>();

  return {
    /** Writes that are still under way end without a word to, or a call in the name of, the next user. */
    forget: () => {
      unheardOfUser = new Map();
    },

    /** Two writes of the same `name` ask for the same. */
    async carryOut<Answer>(
      name: string,
      write: LostAnswer<Answer>,
      send: () => Promise<Answer>,
    ): Promise<Answer> {
      const { answerIfDone } = write;
      const unheard = unheardOfUser;
      const heard = (answer: Answer) => {
        unheard.delete(name);
        return answer;
      };
      const sendOrHearThatItIsDone = async () => {
        try {
          return heard(await send());
        } catch (error) {
          const isDone = unheard.has(name) && saysThatItIsDone(error);
          if (isDone && answerIfDone !== undefined) return heard(answerIfDone);
          throw error;
        }
      };
      const lookUp = async () => {
        if (write.lostAnswer === 'repeat') return undefined;
        // Writes of one name have answers of one kind.
        const first = unheard.get(name) as LookUp<Answer> | undefined;
        const ask = (write.looksForNew && first) || write.lookUp;
        const found = await raceTimeout(ask(), LOOK_UP_TIMEOUT).catch((error: unknown) => {
          throw error instanceof ApiError ? error : new ApiError(error);
        });
        return found && heard(found);
      };

      const sendOrFindOut = async () => {
        const earlier = unheard.has(name) ? await lookUp() : undefined;
        if (earlier !== undefined) return earlier;
        try {
          return await sendOrHearThatItIsDone();
        } catch (error) {
          if (!isAnswerLost(error) || unheard !== unheardOfUser) throw error;
          if (!unheard.has(name))
            unheard.set(name, write.lostAnswer === 'repeat' ? undefined : write.lookUp);
          if (write.lostAnswer === 'paid') renew('StoreBalances');
          if (write.lostAnswer === 'repeat' && write.repeatsItself && isLineBroken(error)) {
            return sendOrHearThatItIsDone();
          }
          const found = await lookUp().catch(() => undefined);
          if (found === undefined) throw error;
          return found;
        }
      };

      try {
        return await sendOrFindOut();
      } catch (error) {
        if (unheard === unheardOfUser && unheard.has(name)) write.changes?.forEach(renew);
        throw error;
      }
    },
  };
}
