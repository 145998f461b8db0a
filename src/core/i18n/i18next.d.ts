import 'i18next';

import type { TextKey } from './resources';

declare module 'i18next' {
  interface CustomTypeOptions {
    defaultNS: 'base';
    resources: { base: Record<TextKey, string> };
    keySeparator: false;
    nsSeparator: false;
  }
}
