import i18n from 'i18next';
import { initReactI18next } from 'react-i18next';

import type { Language } from '@/core/market';
import { setPageLanguage } from '@/platform/page-style';

import { isolate } from './isolate';
import { textLookup, textTables } from './textSource';
import type { TextKey } from './textKey';

export { isolate } from './isolate';
export type { TextKey } from './textKey';

// Browsers break lines and read out by the rules of the page's language.
i18n.on('languageChanged', setPageLanguage);

/** Starts the translations; complete when texts can be shown. */
export async function initI18n(lang: Language): Promise<void> {
  await i18n
    .use(initReactI18next)
    .use(textTables)
    .use(textLookup)
    .init({
      lng: lang,
      fallbackLng: 'ko',
      supportedLngs: ['ko', 'ja'],
      ns: ['base'],
      defaultNS: 'base',
      // Source texts are sentences: a "." or ":" in them separates nothing.
      keySeparator: false,
      nsSeparator: false,
      interpolation: { escape: isolate },
      react: { useSuspense: false },
    });
}

/** Look-up for code outside components. Components use `useTranslation` and follow the language. */
export const translate = (key: TextKey, values?: Record<string, unknown>): string =>
  i18n.t(key, values);

export { i18n };
