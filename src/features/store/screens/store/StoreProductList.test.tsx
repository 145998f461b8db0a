import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { initI18n } from '@/core/i18n';
import { CountryContext, type Country, type Market } from '@/core/market';
import { safeRouter } from '@/core/navigation/safeRouter';

import { samplePacks } from '../../../../../gallery/pages/storeSamples';
import { StoreProductList } from './StoreProductList';

jest.mock('@/ui/hooks/useChannelTalkChat', () => ({ useChannelTalkChat: () => ({}) }));
const navigate = jest.spyOn(safeRouter, 'navigate').mockReturnValue(undefined);

beforeAll(() => initI18n('ko'));
beforeEach(() => navigate.mockClear());

const phone = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 47, right: 0, bottom: 34, left: 0 },
};

const show = (country: Country, props: ComponentProps<typeof StoreProductList>) =>
  render(
    <CountryContext value={{ country, isKorea: country === 'KR' } as Market}>
      <SafeAreaProvider initialMetrics={phone}>
        <StoreProductList products={samplePacks(false)} {...props} />
      </SafeAreaProvider>
    </CountryContext>,
  );

const banner = '웹에서 비스킷 충전하기';
const bubble = '쉿! 숨겨진 추가 혜택 더 받기';

test.each<[Country, boolean, string | undefined]>([
  ['KR', false, banner],
  ['KR', true, bubble],
  ['JP', false, undefined],
  ['JP', true, undefined],
])('the way to the web in %s, with a promotion: %s', (country, isPromotionActive, entry) => {
  show(country, { promotion: { isPromotionActive } });
  const entries = [banner, bubble].filter((label) => screen.queryAllByLabelText(label).length > 0);
  expect(entries).toEqual(entry ? [entry] : []);
  // Bonus and rate show during a promotion alone; the smallest pack has none.
  expect(screen.queryAllByText(/^\+\d+%$/)).toHaveLength(isPromotionActive ? 3 : 0);
  const [first] = entry ? screen.getAllByLabelText(entry) : [];
  if (first) fireEvent.press(first);
  expect(navigate.mock.calls).toEqual(entry ? [['store-web-payment']] : []);
});

test('a pack that is best and hot is called the best, and a press hands it over', () => {
  const [pack] = samplePacks(false).slice(1);
  if (!pack) throw new Error('There is no such pack');
  const both = { ...pack, customItem: { ...pack.customItem, isBest: true, isHot: true } };
  const onPressStoreItem = jest.fn();
  show('KR', { products: [both], onPressStoreItem });
  expect([screen.queryByText('BEST'), screen.queryByText('HOT')]).toEqual([
    expect.anything(),
    null,
  ]);
  fireEvent.press(screen.getByLabelText('비스킷 60개, ₩11,000'));
  expect(onPressStoreItem).toHaveBeenCalledWith(both);
});

test.each([
  [{ isMan: true }, []],
  [{ isMan: true, showEarningPointSection: true }, ['25명을 업/다운할 때마다']],
  [{ isMan: false, showEarningPointSection: true }, ['40명 별점 줄 때마다']],
])('free biscuits for %j', (props, conditions) => {
  show('KR', props);
  expect(
    screen.queryAllByText(/때마다$/).map(({ props: text }) => text.children as string),
  ).toEqual(conditions);
});
