import { getErrorStatus, getErrorType, HttpStatus } from '@/core/api';

const isRefusal = (error: unknown, type: string) =>
  getErrorStatus(error) === HttpStatus.BAD_REQUEST && getErrorType(error) === type;

/** The user has rated as many people as the server lets them for now. */
export const isTooManyRequestAttemptError = (error: unknown) =>
  isRefusal(error, 'too_many_request_attempt_error');
