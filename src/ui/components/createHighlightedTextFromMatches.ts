type HighlightedCharacter = { char: string; isMatched: boolean };

type Highlight = {
  text: string;
  /** What a search found in the text: its stretches by first and last position. */
  matches?: readonly { indices: readonly (readonly [start: number, end: number])[] }[];
};

/** The characters of a found text with those that were searched for; the text itself when none are known. */
export function createHighlightedTextFromMatches({
  text,
  matches = [],
}: Highlight): string | HighlightedCharacter[] {
  if (matches.length === 0) return text;
  const stretches = matches.flatMap(({ indices }) => indices);
  return [...text].map((char, position) => ({
    char,
    isMatched: stretches.some(([start, end]) => position >= start && position <= end),
  }));
}
