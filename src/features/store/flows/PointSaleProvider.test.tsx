import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { NavigationContext } from 'expo-router/react-navigation';
import type { ContextType } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { i18n } from '@/core/i18n';
import { SessionContext, type Session } from '@/core/session';
import { usePointSale } from '@/people/points/pointSale';
import { ScreenSubject } from '@/ui/navigation/ScreenSubject';
import { BottomSheetProvider } from '@/ui/sheets';
import { openSheetsInTests, phone } from '@/ui/sheets/__tests__/testSheets';

import { samplePurchaseContext } from '../../../../gallery/pages/storeSamples';
import { PurchaseReactContext } from '../core/PurchaseProvider';
import type { SaleEnd } from '../core/sales';
import { PointSaleProvider } from './PointSaleProvider';

jest.mock('@/core/crash');
jest.mock('@/ui/hooks/useChannelTalkChat', () => ({ useChannelTalkChat: () => ({}) }));

openSheetsInTests();

const settle = (step: () => unknown) =>
  act(async () => {
    step();
    await jest.advanceTimersByTimeAsync(2000);
  });

const screenInFront = { isFocused: () => true } as ContextType<typeof NavigationContext>;

test.each<[SaleEnd['result'], string, number]>([
  ['bought', 'theme', 1],
  ['bought', 'another theme', 0],
  ['cancelled', 'another theme', 0],
])('biscuits %s after a link has led to %s', async (result, nextSubject, done) => {
  let endSale = (_: SaleEnd) => undefined as void;
  const store = {
    ...samplePurchaseContext(i18n.t, true),
    buyPack: () => new Promise<SaleEnd>((resolve) => (endSale = resolve)),
  };
  const page: { sell?: ReturnType<typeof usePointSale> } = {};
  const Page = () => {
    const sell = usePointSale();
    page.sell ??= sell;
    return null;
  };
  const draw = (subject: string) => (
    <SessionContext value={{} as Session}>
      <PurchaseReactContext value={store}>
        <SafeAreaProvider initialMetrics={phone}>
          <BottomSheetProvider>
            <NavigationContext value={screenInFront}>
              <PointSaleProvider>
                <ScreenSubject key={subject}>
                  <Page />
                </ScreenSubject>
              </PointSaleProvider>
            </NavigationContext>
          </BottomSheetProvider>
        </SafeAreaProvider>
      </PurchaseReactContext>
    </SessionContext>
  );
  const { rerender } = render(draw('theme'));
  const spend = jest.fn();
  const args = { title: 'More people', context: 'more_irregular_recommendation' } as const;
  await settle(() => page.sell?.({ args, onSuccess: spend }).catch(() => undefined));
  await settle(() => fireEvent.press(screen.getByLabelText('구매하기')));

  await settle(() => rerender(draw(nextSubject)));
  await settle(() => endSale({ result } as SaleEnd));
  expect(spend).toHaveBeenCalledTimes(done);
  expect(screen.queryByText('More people')).toBeNull();
});
