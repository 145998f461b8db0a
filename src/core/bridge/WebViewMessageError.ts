function extractErrorMessage(failure: unknown): string {
  if (failure instanceof Error) return failure.message;
  return typeof failure === 'string' ? failure : 'UNKNOWN_ERROR';
}

/** What went wrong while the app served a web page. */
export class WebViewMessageError extends Error {
  override readonly name = 'WebViewMessageError';

  constructor(cause: unknown) {
    super(extractErrorMessage(cause), { cause });
  }
}
