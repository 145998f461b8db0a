/** A mistake in the program, not in the data: such an error names what its caller has to mend. */
export class DevError extends Error {
  override name = 'DevError';

  constructor(message: string) {
    super(`[Developer Error] ${message}`);
  }
}
