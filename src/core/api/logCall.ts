export type CallLogging = { show: boolean; responseBody: boolean };

/**
 * Writes one line about an answered call to the log. Bodies hold tokens and phone numbers, so of them
 * only the names of their fields are told.
 */
export function logCall({ show, responseBody }: CallLogging, call: string, body: unknown): void {
  if (!show) return;
  const fields = responseBody && typeof body === 'object' && body ? Object.keys(body) : [];
  // eslint-disable-next-line no-console -- the log is what this is for
  console.debug([`[api] ${call}`, ...fields].join(' '));
}
