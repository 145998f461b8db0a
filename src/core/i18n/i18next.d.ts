import 'i18next';

import type { TextKey } from './textKey';

declare module 'i18next' {
  interface CustomTypeOptions {
    defaultNS: 'base';
    resources: { base: Record<TextKey, string> };
    keySeparator: false;
    nsSeparator: false;
  }
}
