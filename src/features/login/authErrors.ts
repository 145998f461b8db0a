import { getErrorType } from '@/core/api';

/** The server's word for why it refused; nothing for failures that aren't its answers. */
export const getAuthErrorType = getErrorType;

export const AuthErrorType = {
  TOO_MANY_ATTEMPTS: 'too_many_request_attempt_error',
  SIGN_UP_RESTRICTED: 'service_signup_blocked_error',
  WRONG_CODE: 'phone_verification_error',
  NO_ACCOUNT: 'not_found_error',
  SUSPENDED: 'service_block_error',
  ALREADY_REGISTERED: 'duplicate_error',
} as const;
