import { getErrorType } from '@/core/api';
import { digitsOf } from '@/core/digitsOf';

/** Numbers of the second prefix belong to test accounts, which need no SMS. */
export const prefixes = ['010', '077'] as const;
export type Prefix = (typeof prefixes)[number];

export const CODE_LENGTH = 4;
export const SUFFIX_LENGTH = 8;

export const keepDigits = (text: string, length: number) => digitsOf(text).slice(0, length);

/** Whether the number, without the "0" that is dialled in front, is that of the account. */
export const isSignedInPhoneNumber = (
  accountNumber: string | undefined,
  nationalNumber: string,
): boolean => digitsOf(accountNumber ?? '').endsWith(nationalNumber);

export function describeLoginError(error: unknown, prefix: Prefix): string {
  switch (getErrorType(error)) {
    case 'not_found_error':
      return '가입되지 않은 번호입니다.';
    case 'phone_verification_error':
      return prefix === '010'
        ? '인증번호가 맞지 않습니다.'
        : '개발자 인증번호가 맞지 않습니다. 서버의 우회 인증번호와 다를 수 있습니다.';
    case 'too_many_request_attempt_error':
      return '인증 요청 제한 횟수를 초과했습니다.';
    default:
      return String(error);
  }
}
