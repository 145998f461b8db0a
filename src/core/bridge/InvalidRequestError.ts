/** A request whose data its action can't read. */
export class InvalidRequestError extends Error {
  override name = 'InvalidRequestError';
}
