import type { Language } from '@/core/api/records/common';
import type { PersonalityTestDetail } from '@/core/api/records/resource';

export type ResultText = { title: string; subtitle?: string; description?: string };

export type TestResult = Record<Language, ResultText> & {
  /** What stands behind the test's name. */
  name: string;
  /** The code that the test's calculator gives, and that of the best partner. */
  code?: string;
  best?: string;
};

type Chemistry = Pick<PersonalityTestDetail, 'good' | 'soso' | 'bad'>;

export type PersonalityTest = {
  category: string;
  /** Languages whose shipped resource lists the results; the server knows them in every language with ids. */
  shippedIn: readonly Language[];
  ids: Partial<Record<Language, { test: number; firstResult: number }>>;
  results: readonly TestResult[];
  getChemistry?: (result: TestResult, partner: TestResult, language: Language) => Chemistry;
  /** What only Korea's results have. */
  koreanLook?: Partial<PersonalityTestDetail>;
};

/** The partner's title alone, for tests that grade nobody else. */
export const nameThePartner: PersonalityTest['getChemistry'] = (_, partner, language) => ({
  good: partner[language].title,
  soso: '',
  bad: '',
});
