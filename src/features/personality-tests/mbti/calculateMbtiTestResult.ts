import type { MbtiDetail } from '@/core/api/records/person';

/** What a clear and a close decision between two letters add to the purity, in percent. */
export const MBTI_STRONG_VALUE = 25;
export const MBTI_WEAK_VALUE = 12.5;

/** From here on a lead is clear. */
const CLOSE_LEAD = Math.ceil(MBTI_WEAK_VALUE);

export type MbtiAnswer = {
  /** A letter in any case. */
  key: string;
  score: number;
};

export type MbtiTestResult = {
  mbti: string;
  /** The type with the other letter wherever the decision was close. */
  subMbti: string | null;
  purity: number;
  mbtiDetail: MbtiDetail;
};

/** The first letter of a pair wins when both have the same score. */
const axes = [
  ['e', 'i'],
  ['n', 's'],
  ['f', 't'],
  ['p', 'j'],
] as const;

type Letter = (typeof axes)[number][number];
type LettersScore = Record<Letter, number>;

const letters: readonly Letter[] = axes.flat();

const scoreLetters = (score: (letter: Letter) => number) =>
  Object.fromEntries(letters.map((letter) => [letter, score(letter)])) as LettersScore;

const getMbtiLettersScore = (answers: readonly MbtiAnswer[]) =>
  scoreLetters((letter) =>
    answers
      .filter(({ key }) => key.toLowerCase() === letter)
      .reduce((sum, { score }) => sum + score, 0),
  );

/** Marks a type that was picked by hand. */
const getSelectMbtiScore = () => scoreLetters(() => -1);

/** A clear winner in upper case, or a close one in lower case with the loser as its other side. */
const decide = (score: LettersScore) =>
  axes.map(([first, second]) => {
    const [winner, loser] = score[first] < score[second] ? [second, first] : [first, second];
    return score[winner] - score[loser] > CLOSE_LEAD
      ? { letter: winner.toUpperCase(), sub: winner, value: MBTI_STRONG_VALUE }
      : { letter: winner, sub: loser, value: MBTI_WEAK_VALUE };
  });

const getMbtiPurity = (decisions: readonly { value: number }[]) =>
  Math.ceil(decisions.reduce((sum, { value }) => sum + value, 0));

/** Turns answers, or letters picked by hand, into the record that the profile stores. */
export function calculateMbtiTestResult(
  answers: readonly MbtiAnswer[],
  isHandPicked: boolean,
): MbtiTestResult {
  const score = getMbtiLettersScore(answers);
  const decisions = decide(score);
  const purity = getMbtiPurity(decisions);
  const casedType = decisions.map(({ letter }) => letter).join('');
  const mbti = casedType.toLowerCase();
  const subMbti = purity < 100 ? decisions.map(({ sub }) => sub).join('') : null;
  return {
    mbti,
    subMbti,
    purity,
    mbtiDetail: {
      score: isHandPicked ? getSelectMbtiScore() : score,
      type: {
        public: [mbti, purity],
        private: [casedType, purity],
        sub: subMbti === null ? null : [subMbti, 100 - purity],
      },
    },
  };
}
