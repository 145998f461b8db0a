import { ApiError, getErrorType } from '@/core/api';

const USER_MISSING_CODE = 400201;

type DetailedContent = { type: string; detail?: { message?: { code?: number } } };

const codeOf = (error: unknown) => {
  if (!(error instanceof ApiError)) return undefined;
  const content: DetailedContent | undefined = error.response?.data?.content;
  return content?.detail?.message?.code;
};

/** Why a chat couldn't be opened, as far as it makes a difference to the user. */
export function readOpenChatFailure(error: unknown) {
  const type = getErrorType(error);
  if (type === 'already_done_error') return 'alreadyOpen';
  if (type === 'point_not_enough_with_point_store_purchase_pop_up_error') return 'pointShortage';
  return codeOf(error) === USER_MISSING_CODE ? 'userMissing' : 'other';
}
