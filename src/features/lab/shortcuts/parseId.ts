/** The id that somebody has typed; nothing for a text that can't be one. */
export function parseId(text: string): number | undefined {
  const id = Number(text.trim());
  return Number.isFinite(id) && id > 0 ? id : undefined;
}
