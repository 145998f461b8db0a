/** The server's words for why it refuses a sign-in or a sign-up. */
export const AuthErrorType = {
  TOO_MANY_ATTEMPTS: 'too_many_request_attempt_error',
  SIGN_UP_RESTRICTED: 'service_signup_blocked_error',
  WRONG_CODE: 'phone_verification_error',
  NO_ACCOUNT: 'not_found_error',
  SUSPENDED: 'service_block_error',
  ALREADY_REGISTERED: 'duplicate_error',
} as const;
