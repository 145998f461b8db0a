import { translate } from '@/core/i18n';

/** What a screen says after a failure that has no text of its own. */
export const getCommonI18nTexts = () => ({
  fallbackErrorText: `${translate('오류가 발생했어요.t')}. ${translate('잠시 후 다시 시도해주세요.t')}`,
});
