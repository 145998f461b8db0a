import type { Country } from '@/core/market';

import { findNicknameFault, findWordsFault } from './textRules';

const space = '띄어쓰기를 사용할 수 없어요.t';
const nicknameLetters = '한글, 숫자 또는 언더 바 (_)만 입력할 수 있어요.t';
const wordLetters = '영문, 한글, 띄어쓰기만 입력할 수 있어요.t';
const vowels = '모음만 입력할 수 없어요.t';
const consonants = '자음만 입력할 수 없어요.t';
const looseLetter = '자음 또는 모음이 단독으로 포함될 수 없어요.t';
const tooLong = '최대 {{value}}자까지 입력할 수 있어요.t';

test.each<[Country, string, string | undefined]>([
  ['KR', '구름_12', undefined],
  ['KR', '雲', undefined],
  ['KR', '구 름', space],
  ['KR', ' ', space],
  ['KR', 'cloud', nicknameLetters],
  ['KR', 'くも', nicknameLetters],
  ['KR', 'ㅏㅏ', vowels],
  ['KR', 'ㅋㅋ', consonants],
  ['KR', '구ㄹ', looseLetter],
  ['KR', '가나다라마바사아자차', undefined],
  ['KR', 'a가나다라마바사아자차', tooLong],
  ['JP', 'くも_1', undefined],
  ['JP', 'スーパー雲', undefined],
  ['JP', 'く　も', space],
  ['JP', 'kumo', nicknameLetters],
  ['JP', 'ｸﾓ', nicknameLetters],
  ['JP', 'くも１', nicknameLetters],
  ['JP', '구름', nicknameLetters],
])('the %s nickname "%s": %s', (country, text, fault) => {
  expect(findNicknameFault(text, country)?.key).toBe(fault);
});

test.each<[Country, string, string | undefined]>([
  ['KR', 'Software 개발자', undefined],
  ['KR', '가'.repeat(20), undefined],
  ['KR', '1'.repeat(21), tooLong],
  ['KR', '개발자2', wordLetters],
  ['KR', 'ㅗㅗ', vowels],
  ['KR', 'ㄱㄱ', consonants],
  ['KR', '개발ㅈ', looseLetter],
  ['JP', 'Webデザイナー', undefined],
  ['JP', 'Web デザイナー', space],
  ['JP', '第2営業部', wordLetters],
])('the %s job "%s": %s', (country, text, fault) => {
  expect(findWordsFault(text, country)?.key).toBe(fault);
});
