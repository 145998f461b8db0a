import { ApiError, getErrorType } from '@/core/api';

const hasType = (error: unknown, type: string) =>
  error instanceof ApiError && getErrorType(error) === type;

/** The server has answered, with a refusal. Without a connection there is no answer. */
export const isServerRefusal = (error: unknown): boolean =>
  error instanceof ApiError && Boolean(error.response?.data);

/** What the user wanted has been done before, perhaps on another device. */
export const isAlreadyDoneError = (error: unknown): boolean => hasType(error, 'already_done_error');

export const isPointNotEnoughError = (error: unknown): boolean =>
  hasType(error, 'point_not_enough_with_point_store_purchase_pop_up_error');

/** The profile has been unlocked before. */
export const isDuplicateError = (error: unknown): boolean => hasType(error, 'duplicate_error');
