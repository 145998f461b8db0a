const FIRST_SYLLABLE = 0xac00;
const LAST_SYLLABLE = 0xd7a3;
/** Syllables that differ only in their final consonant stand together; the first of them has none. */
const FINALS = 28;

/** Korean puts "이" between a final consonant and the "라" that follows: 비글이라는데, but 허스키라는데. */
export function withCopula(noun: string): string {
  const last = noun.charCodeAt(noun.length - 1);
  const isSyllable = last >= FIRST_SYLLABLE && last <= LAST_SYLLABLE;
  return isSyllable && (last - FIRST_SYLLABLE) % FINALS !== 0 ? `${noun}이` : noun;
}
