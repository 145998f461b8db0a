import type { Country } from '@/core/market';

import { comparePartialBirthday, getBirthdayValidationResult } from './birthday';

const today = { year: 2026, month: 3, day: 15 };
const messages = {
  invalidDateText: 'no such day',
  maxAgeErrorText: 'too old',
  krMinAgeErrorText: 'too young in Korea',
  jpMinAgeErrorText: 'too young in Japan',
};

function judge(country: Country, typed: string) {
  const [year = '', month = '', day = ''] = typed.split('-');
  const { isFieldValid, errorText } = getBirthdayValidationResult({
    year,
    month,
    day,
    messages,
    selectByCountry: (table) => table[country],
    today,
  });
  return isFieldValid ? 'fine' : errorText;
}

test.each<[Country, string, string | undefined]>([
  // Korea goes by the year alone, as soon as it is complete.
  ['KR', '2007-12-31', 'fine'],
  ['KR', '2008', 'too young in Korea'],
  ['KR', '1926-1-1', 'fine'],
  ['KR', '1925', 'too old'],
  ['KR', '200', undefined],
  // Japan goes by the day, and speaks up once no further digit can help.
  ['JP', '2008-03-15', 'fine'],
  ['JP', '2008-03-16', 'too young in Japan'],
  ['JP', '2009', 'too young in Japan'],
  ['JP', '2008', undefined],
  ['JP', '2008-1', undefined],
  ['JP', '2008-04', 'too young in Japan'],
  ['JP', '2008-02', undefined],
  ['JP', '1924', 'too old'],
  ['JP', '1925-03-15', 'too old'],
  ['JP', '1925-03-16', 'fine'],
  // No such day, whatever the age.
  ['KR', '2027', 'no such day'],
  ['KR', '1990-13', 'no such day'],
  ['KR', '1990-00', 'no such day'],
  ['JP', '-1-32', 'no such day'],
  ['KR', '2000-4-31', 'no such day'],
  ['KR', '2001-2-29', 'no such day'],
  ['KR', '2000-2-29', 'fine'],
  // Unfinished.
  ['KR', '1990-0-1', undefined],
  ['KR', '1990-1-0', undefined],
  ['JP', '1990-1', undefined],
  ['JP', '1990-1-1', 'fine'],
])('%s: %s is %s', (country, typed, verdict) => {
  expect(judge(country, typed)).toBe(verdict);
});

test('a birthday on the very day is neither earlier nor later', () => {
  expect(comparePartialBirthday({ year: '2026', month: '03', day: '15' }, today)).toBe(0);
});
