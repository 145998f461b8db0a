import { i18n, initI18n } from '@/core/i18n';

import { getCommonI18nTexts } from './getCommonI18nTexts';

test('the common error text follows the language', async () => {
  await initI18n('ko');
  expect(getCommonI18nTexts().fallbackErrorText).toBe(
    '오류가 발생했어요. 잠시 후 다시 시도해주세요',
  );
  await i18n.changeLanguage('ja');
  expect(getCommonI18nTexts().fallbackErrorText).toBe(
    'エラーが発生しました. しばらくしてから再度お試しください',
  );
});
