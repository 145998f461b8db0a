import { useTranslation } from 'react-i18next';

import { useCountry } from '@/core/market';

import type { Birthday } from '../../state/signupAtoms';
import {
  getBirthdayValidationResult,
  JP_MIN_AGE,
  MAX_AGE,
  type BirthdayRuleInput,
} from '../rules/birthday';

/** Koreans come of age in the year in which they turn 19, which makes them 20 in the traditional count. */
const KR_NAMED_MIN_AGE = 20;

function validateToday(input: Omit<BirthdayRuleInput, 'today'>) {
  const now = new Date();
  const today = { year: now.getFullYear(), month: now.getMonth() + 1, day: now.getDate() };
  return getBirthdayValidationResult({ ...input, today });
}

export function useBirthdayValidation(birthday: Birthday) {
  const { t } = useTranslation();
  const { selectByCountry } = useCountry();

  return validateToday({
    ...birthday,
    messages: {
      invalidDateText: t('생년월일을 정확하게 입력해주세요.t'),
      maxAgeErrorText: t('만 {{value}}세 이하의 성인만 가입할 수 있어요.t', { value: MAX_AGE }),
      krMinAgeErrorText: t('{{value}}세 이상의 성인만 가입할 수 있어요.t', {
        value: KR_NAMED_MIN_AGE,
      }),
      jpMinAgeErrorText: t('만 {{value}}세 이상의 성인만 가입할 수 있어요.t', {
        value: JP_MIN_AGE,
      }),
    },
    selectByCountry,
  });
}
