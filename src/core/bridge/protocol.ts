/** A page's request, as it arrives or, once it has been checked, with the `data` that its action reads. */
export type RequestMessage<Data = unknown> = {
  action: string;
  /** The page's own mark: it finds the answer by it. */
  request_id?: unknown;
  data: Data;
  /** Signing out reads it beside the action. */
  isDeleteAccount?: unknown;
};

/** Codes that a page can meet; by name and back. */
export enum MessageError {
  INVALID_REQUEST = 1000,
  NOT_REGISTERED_ACTION = 1001,
  REQUEST_TIMEOUT = 1002,
}

type ErrorContent = { err_code: MessageError; err_msg: string };

export const createResponseMessage = (action: unknown, request_id: unknown, data: unknown) => ({
  type: 'response',
  action,
  request_id,
  data,
});

export const createErrorMessage = (action: unknown, request_id: unknown, error: ErrorContent) => ({
  type: 'error',
  action,
  request_id,
  error,
});
