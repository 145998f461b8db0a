import type { Country } from '@/core/market';

import type { Birthday } from '../../state/signupAtoms';

/** Months count from 1. */
type CalendarDate = { year: number; month: number; day: number };

type Messages = {
  invalidDateText: string;
  maxAgeErrorText: string;
  krMinAgeErrorText: string;
  jpMinAgeErrorText: string;
};

export type BirthdayRuleInput = Birthday & {
  messages: Messages;
  selectByCountry: <T>(table: Record<Country, T>) => T;
  today: CalendarDate;
};

type BirthdayValidation = { isFieldValid: boolean; errorText?: string };

/** Year, month and day with hyphens between them. */
export const toDateText = ({ year, month, day }: Birthday) =>
  [year, month.padStart(2, '0'), day.padStart(2, '0')].join('-');

export const MAX_AGE = 100;
/** Korea counts by years: everybody born in the same year comes of age together. */
const KR_MIN_YEAR_AGE = 19;
export const JP_MIN_AGE = 18;

const calculateYearAge = (birthYear: number, today: CalendarDate) => today.year - birthYear;

function calculateAge({ year, month, day, today }: CalendarDate & { today: CalendarDate }): number {
  const isAhead = month > today.month || (month === today.month && day > today.day);
  return today.year - year - (isAhead ? 1 : 0);
}

function validateDate(year: string, month: string, day: string): boolean {
  const date = new Date(Number(year), Number(month) - 1, Number(day));
  return date.getMonth() === Number(month) - 1 && date.getDate() === Number(day);
}

/** Which of the two is earlier, as -1, 0 or 1; nothing while the typed part can't tell. */
export function comparePartialBirthday(
  { year, month, day }: Birthday,
  date: CalendarDate,
): -1 | 0 | 1 | undefined {
  if (year.length < 4) return undefined;
  if (Number(year) !== date.year) return Number(year) < date.year ? -1 : 1;
  // A single 1 can still become October, November or December.
  if (!Number(month) || month === '1') return undefined;
  if (Number(month) !== date.month) return Number(month) < date.month ? -1 : 1;
  if (!Number(day)) return undefined;
  if (Number(day) !== date.day) return Number(day) < date.day ? -1 : 1;
  return 0;
}

/** The age message that no further digit can avert. */
function getEarlyAgeErrorText({
  messages,
  selectByCountry,
  today,
  ...birthday
}: BirthdayRuleInput): string | undefined {
  const inKorea = () => {
    if (birthday.year.length < 4) return undefined;
    const age = calculateYearAge(Number(birthday.year), today);
    if (age > MAX_AGE) return messages.maxAgeErrorText;
    return age < KR_MIN_YEAR_AGE ? messages.krMinAgeErrorText : undefined;
  };
  const inJapan = () => {
    const oldest = { ...today, year: today.year - MAX_AGE - 1 };
    const youngest = { ...today, year: today.year - JP_MIN_AGE };
    const toOldest = comparePartialBirthday(birthday, oldest);
    if (toOldest === -1 || toOldest === 0) return messages.maxAgeErrorText;
    return comparePartialBirthday(birthday, youngest) === 1
      ? messages.jpMinAgeErrorText
      : undefined;
  };
  return selectByCountry({ KR: inKorea, JP: inJapan })();
}

const isOutside = (text: string, max: number) =>
  text.length === 2 && (Number(text) < 1 || Number(text) > max);

/** An incomplete birthday is invalid without a message. */
export function getBirthdayValidationResult(input: BirthdayRuleInput): BirthdayValidation {
  const { year, month, day, messages, selectByCountry, today } = input;
  const refuse = (errorText?: string) => ({ isFieldValid: false, errorText });

  const isInFuture = year.length === 4 && Number(year) > today.year;
  if (isInFuture || isOutside(month, 12) || isOutside(day, 31)) {
    return refuse(messages.invalidDateText);
  }
  const earlyAgeErrorText = getEarlyAgeErrorText(input);
  if (earlyAgeErrorText) return refuse(earlyAgeErrorText);
  if (year.length < 4 || !Number(month) || !Number(day)) return refuse();
  if (!validateDate(year, month, day)) return refuse(messages.invalidDateText);

  const birthYear = Number(year);
  const { age, minAge, minAgeErrorText } = selectByCountry({
    KR: {
      age: calculateYearAge(birthYear, today),
      minAge: KR_MIN_YEAR_AGE,
      minAgeErrorText: messages.krMinAgeErrorText,
    },
    JP: {
      age: calculateAge({ year: birthYear, month: Number(month), day: Number(day), today }),
      minAge: JP_MIN_AGE,
      minAgeErrorText: messages.jpMinAgeErrorText,
    },
  });
  if (age > MAX_AGE) return refuse(messages.maxAgeErrorText);
  return age < minAge ? refuse(minAgeErrorText) : { isFieldValid: true };
}
