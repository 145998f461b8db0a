import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { i18n, initI18n } from '@/core/i18n';
import { CountryContext, type Country, type Market } from '@/core/market';

import { getCommonI18nTexts } from './getCommonI18nTexts';
import { getFormattedAddress } from './getFormattedAddress';
import { useUrl } from './useUrl';

const urlsIn = (country: Country) => {
  const market = { selectByCountry: (table: Record<Country, string>) => table[country] };
  const wrapper = ({ children }: PropsWithChildren) => (
    <CountryContext.Provider value={market as unknown as Market}>
      {children}
    </CountryContext.Provider>
  );
  return renderHook(useUrl, { wrapper }).result.current;
};

const missingIn = (country: Country) =>
  Object.entries(urlsIn(country).external)
    .filter(([, address]) => address === '')
    .map(([page]) => page);

test('each market lacks the pages of the other alone', () => {
  expect(missingIn('KR')).toEqual(['commercialTransactionAct', 'paymentServices']);
  expect(missingIn('JP')).toEqual([
    'locationService',
    'openSourceLicense',
    'illegalFootageReport',
    'chatRewardGuide',
    'businessInfo',
  ]);
  expect(urlsIn('JP').communityShareBaseUrl).toBe('');
});

test.each([
  [['서울특별시', '강남구'], '서울 강남구'],
  [['세종특별자치시', '한솔동'], '세종특별자치시 한솔동'],
  [['경기도'], '경기'],
  [['', '강남구', '역삼동'], '강남구'],
  [[], ''],
  [undefined, ''],
])('the address %j reads %j', (words, address) => {
  expect(getFormattedAddress(words)).toBe(address);
});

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
