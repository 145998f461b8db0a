import { digitsOf } from '@/core/digitsOf';

/** Digits as they are typed, with dashes after the third and the seventh. */
export function formatPhoneNumber(text: string): string {
  const digits = digitsOf(text);
  if (digits.length < 3) return digits;
  if (digits.length < 7) return `${digits.slice(0, 3)}-${digits.slice(3)}`;
  return `${digits.slice(0, 3)}-${digits.slice(3, 7)}-${digits.slice(7)}`;
}

/** Whether only something was cut out; a number that a paste put in place of another may be shorter too. */
function isDeletion(shown: string, edited: string): boolean {
  if (edited.length >= shown.length) return false;
  let kept = 0;
  while (kept < edited.length && edited[kept] === shown[kept]) kept += 1;
  return shown.endsWith(edited.slice(kept));
}

/** Systems fill in, and users paste, the whole number with the calling code of its country. */
const dropCallingCode = (text: string, callingCode: string) =>
  digitsOf(text).replace(new RegExp(`^${callingCode}0?([1-9]\\d{9})$`), '0$1');

/** What the field shows after an edit. A deletion stands as it is, so that a dash can be deleted. */
export const editPhoneNumber = (shown: string, edited: string, callingCode: string): string =>
  isDeletion(shown, edited) ? edited : formatPhoneNumber(dropCallingCode(edited, callingCode));

export const isCompletePhoneNumber = (text: string): boolean => digitsOf(text).length === 11;
