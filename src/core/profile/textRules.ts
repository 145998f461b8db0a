import type { TextKey } from '@/core/i18n';
import type { Country } from '@/core/market';

/** What is wrong with a text, as a text of its own with its placeholder's value. */
type TextFault = { key: TextKey; value?: number };

type Rule = [pattern: RegExp, key: TextKey];

const noSpaces: Rule = [/\s/, '띄어쓰기를 사용할 수 없어요.t'];

/** Keyboards leave single vowels and consonants behind when a syllable isn't finished. */
const wholeSyllables: Rule[] = [
  [/^[ㅏ-ㅣ]+$/, '모음만 입력할 수 없어요.t'],
  [/^[ㄱ-ㅎ]+$/, '자음만 입력할 수 없어요.t'],
  [/[ㄱ-ㅣ]/, '자음 또는 모음이 단독으로 포함될 수 없어요.t'],
];

const nicknameCharacters = '한글, 숫자 또는 언더 바 (_)만 입력할 수 있어요.t';
const wordCharacters = '영문, 한글, 띄어쓰기만 입력할 수 있어요.t';

const nicknameRules: Record<Country, Rule[]> = {
  KR: [noSpaces, [/[^\u3131-\ud79d0-9_]/, nicknameCharacters], ...wholeSyllables],
  JP: [noSpaces, [/[^\u3040-\u30ff\u4e00-\u9faf0-9_]/, nicknameCharacters]],
};

const wordRules: Record<Country, Rule[]> = {
  KR: [[/[^a-zA-Z가-힣ㄱ-ㅣ\s]/, wordCharacters], ...wholeSyllables],
  JP: [noSpaces, [/[^\u3040-\u30ff\u4e00-\u9fafa-zA-Z]/, wordCharacters]],
};

const firstFault = (text: string, rules: Rule[]): TextFault | undefined => {
  const key = rules.find(([pattern]) => pattern.test(text))?.[1];
  return key && { key };
};

const tooLong = (value: number): TextFault => ({
  key: '최대 {{value}}자까지 입력할 수 있어요.t',
  value,
});

export const MAX_NICKNAME_LENGTH = 10;
export const MAX_WORDS_LENGTH = 20;

export const findNicknameFault = (text: string, country: Country) =>
  text.length > MAX_NICKNAME_LENGTH
    ? tooLong(MAX_NICKNAME_LENGTH)
    : firstFault(text, nicknameRules[country]);

/** For the names of jobs, schools and workplaces. */
export const findWordsFault = (text: string, country: Country) =>
  text.length > MAX_WORDS_LENGTH ? tooLong(MAX_WORDS_LENGTH) : firstFault(text, wordRules[country]);
