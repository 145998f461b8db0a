import type { Country } from '../../src/core/market/market';
import type { SourceText } from '../../src/core/i18n/textKey';
import { ja } from '../../src/core/i18n/ja';

/** Gives what a market's users read for a Korean source text. */
export const textsOf =
  (market: Country) =>
  (source: SourceText, value = ''): string =>
    (market === 'JP' ? ja[source] : source).replace('{{value}}', value);
