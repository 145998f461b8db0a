import { qnaTestResultMetadata } from '@/core/profile/resource/qnaTestResultMetadata';
import type { Language } from '@/core/market';
import type { ChemistryGrade } from '@/features/personality-tests/mbti/buildMbtiResult';

import { mbtiPartnerTable } from './mbtiPartnerTable';

/** Always what ships with the app: who signs up has no resource of the server's yet. */
const findDetail = (mbti: string, language: Language) =>
  Object.values(qnaTestResultMetadata[language].personalityTestDetail ?? {}).find(
    ({ name }) => name === `mbti_${mbti}`,
  );

const splitTypes = (list = '') =>
  list
    .split(',')
    .map((type) => type.trim().toLowerCase())
    .filter(Boolean);

/** How another type gets on with one's own; so-so for types that nobody knows. */
export function calculateChemistryGrade(
  myMbti: string,
  otherMbti: string,
  language: Language,
): ChemistryGrade {
  const detail = findDetail(myMbti, language);
  const isIn = (list?: string) => splitTypes(list).includes(otherMbti.toLowerCase());
  if (isIn(detail?.good)) return 'good';
  return isIn(detail?.bad) ? 'bad' : 'soso';
}

/** The best partners of a type, in lower case. */
export const calculateTopGoodMbtis = (mbti: string, language: Language, count = 2) =>
  splitTypes(findDetail(mbti, language)?.good).slice(0, count);

/** What speaks for two types together, or an empty text. */
export function findMbtiPartnerDescription(
  mbti?: string,
  partnerMbti?: string,
  language?: Language,
): string {
  if (!mbti || !partnerMbti || !language) return '';
  const entry = mbtiPartnerTable[mbti.toUpperCase()]?.find(
    ({ partner }) => partner === partnerMbti.toUpperCase(),
  );
  return entry?.[language] ?? '';
}
