const hasAll = (record: object, ...fields: string[]) => fields.every((field) => field in record);

/** The reporter makes something readable only of errors, texts and records that look like errors. */
export function isNotifiableError(error: unknown): boolean {
  if (typeof error === 'string') return error !== '';
  if (typeof error !== 'object' || error === null) return false;
  return (
    error instanceof Error ||
    hasAll(error, 'errorClass', 'errorMessage') ||
    hasAll(error, 'name', 'message')
  );
}
