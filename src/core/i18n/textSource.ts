import i18n from 'i18next';
import type { BackendModule, I18nFormatModule } from 'i18next';

/** Fetches the Japanese table for those who read it. */
export const textTables: BackendModule = {
  type: 'backend',
  init: () => undefined,
  read: (language, _namespace, done) => {
    if (language !== 'ja') return done(null, {});
    import('./ja').then(
      ({ ja }) => done(null, ja),
      // "true" has it tried again: without its table the app would speak Korean.
      (error: Error) => done(error, true),
    );
  },
};

type TextLookup = I18nFormatModule & {
  addLookupKeys: (keys: string[]) => string[];
  getResource: (language: string, namespace: string, key: string) => unknown;
};

/**
 * Korean is the language of the keys, so its texts need no table and can't drift from them. Where one
 * Korean word needs two Japanese ones, a "#" and a hint, which nobody reads, tell the keys apart.
 */
export const textLookup: TextLookup = {
  type: 'i18nFormat',
  // One wording serves all amounts: neither language tells one from many.
  addLookupKeys: (keys) => keys,
  getResource: (language, namespace, key) => {
    const source = key.replace(/\.t$/, '');
    return language === 'ko'
      ? source.replace(/#.*$/, '')
      : (i18n.getResource(language, namespace, source) as unknown);
  },
};
