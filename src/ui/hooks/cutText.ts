const endsInHalfPair = (text: string) => /[\uD800-\uDBFF]$/.test(text);

/** At most `maxLength` 16-bit units; an emoji that wouldn't fit whole is left out. */
export function cutText(text: string, maxLength: number): string {
  if (text.length <= maxLength) return text;
  const kept = text.slice(0, maxLength);
  return endsInHalfPair(kept) ? kept.slice(0, -1) : kept;
}
