import { mbtiOrder } from '@/features/personality-tests/mbti/buildMbtiResult';

import {
  calculateChemistryGrade,
  calculateTopGoodMbtis,
  findMbtiPartnerDescription,
} from './chemistry';
import { mbtiPartnerTable } from './mbtiPartnerTable';

it.each([
  ['INFJ', 'good'],
  ['isfp', 'bad'],
  ['enfp', 'soso'],
])('grades %s against enfp as %s', (other, grade) => {
  expect(calculateChemistryGrade('enfp', other, 'ja')).toBe(grade);
});

it('knows no grade and no partner of a type that does not exist', () => {
  expect(calculateChemistryGrade('xxxx', 'infj', 'ko')).toBe('soso');
  expect(calculateTopGoodMbtis('xxxx', 'ko')).toEqual([]);
  expect(findMbtiPartnerDescription('xxxx', 'infj', 'ko')).toBe('');
  expect(findMbtiPartnerDescription('enfp', 'infj')).toBe('');
});

it('names the two best of three good partners', () => {
  expect(calculateTopGoodMbtis('isfp', 'ja')).toEqual(['enfj', 'esfj']);
});

it.each(mbtiOrder)('has a short line of its own for each partner of %s', (type) => {
  const partners = mbtiPartnerTable[type.toUpperCase()] ?? [];
  expect(partners.map(({ partner }) => partner.toLowerCase()).sort()).toEqual([...mbtiOrder]);
  expect(partners.slice(0, 2).map(({ partner }) => partner.toLowerCase())).toEqual(
    calculateTopGoodMbtis(type, 'ko'),
  );
  for (const language of ['ko', 'ja'] as const) {
    const lines = partners.map((partner) => partner[language]);
    expect(lines.filter((line) => !/^.{5,49}$/.test(line))).toEqual([]);
    expect(new Set(lines).size).toBe(16);
  }
});
