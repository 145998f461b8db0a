export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Whether a text holds a JSON record, list or null; a bare number or word is somebody's message. */
export function isJsonString(text: string): boolean {
  try {
    return typeof JSON.parse(text) === 'object';
  } catch {
    return false;
  }
}

/** The number of "mirvo_45" or "45"; ids of another form have none. */
export function extractTrailingNumber(text: string): string | null {
  return /^(?:.*_)?(\d+)$/s.exec(text)?.[1] ?? null;
}
