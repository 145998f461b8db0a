import { ja } from './ja';

export type SourceText = keyof typeof ja;

/** What screens look up: the Korean source text followed by ".t". */
export type TextKey = `${SourceText}.t`;

type Table = Record<TextKey, string>;

const sources = Object.keys(ja) as SourceText[];

const tableOf = (textOf: (source: SourceText) => string) =>
  Object.fromEntries(sources.map((source) => [`${source}.t`, textOf(source)])) as Table;

/** Korean is the language of the sources, so its table follows from the keys and can't drift. */
export const resources = {
  ko: { base: tableOf((source) => source) },
  ja: { base: tableOf((source) => ja[source]) },
};
