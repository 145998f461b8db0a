import { useEffect } from 'react';
import type { PropsWithChildren } from 'react';

import { i18n } from '@/core/i18n';
import { useCountry } from '@/core/market';

/** Lets the language follow the market. */
export function I18nProvider({ children }: PropsWithChildren) {
  const { lang } = useCountry();

  useEffect(() => {
    if (i18n.language !== lang) void i18n.changeLanguage(lang);
  }, [lang]);

  return children;
}
