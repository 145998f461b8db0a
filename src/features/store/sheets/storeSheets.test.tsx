import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { i18n } from '@/core/i18n';
import { SessionContext, type Session } from '@/core/session';
import { BottomSheetProvider, useBottomSheet } from '@/ui/sheets';
import { openSheetsInTests, phone } from '@/ui/sheets/__tests__/testSheets';

import { samplePurchaseContext } from '../../../../gallery/pages/storeSamples';
import { PurchaseReactContext, type PurchaseContext } from '../core/PurchaseProvider';
import { askForPack } from './askForPack';
import { askForPlan } from './askForPlan';

jest.mock('@/core/crash');
jest.mock('@/ui/hooks/useChannelTalkChat', () => ({ useChannelTalkChat: () => ({}) }));

openSheetsInTests();

type Shop = { isSubscriptionAvailable?: boolean; change?: (context: PurchaseContext) => void };

function setUp({ isSubscriptionAvailable = true, change }: Shop = {}) {
  const context = samplePurchaseContext(i18n.t, true);
  change?.(context);
  const page: { sheets?: ReturnType<typeof useBottomSheet> } = {};
  const Page = () => {
    const sheets = useBottomSheet();
    Object.assign(page, { sheets });
    return null;
  };
  render(
    <SessionContext value={{ isSubscriptionAvailable } as Session}>
      <PurchaseReactContext value={context}>
        <SafeAreaProvider initialMetrics={phone}>
          <BottomSheetProvider>
            <Page />
          </BottomSheetProvider>
        </SafeAreaProvider>
      </PurchaseReactContext>
    </SessionContext>,
  );
  if (!page.sheets) throw new Error('The page was not drawn');
  const { sheets } = page;
  return {
    askForPack: (question: Parameters<typeof askForPack>[1]) => askForPack(sheets, question),
    askForPlan: (type: string) => askForPlan(sheets, { type, subscription: context.subscription }),
  };
}

/** The sheet comes to rest, as its buttons want it. */
const settle = (open: () => unknown) =>
  act(async () => {
    open();
    await jest.advanceTimersByTimeAsync(1000);
  });
const press = (label: string) => settle(() => fireEvent.press(screen.getByLabelText(label)));
const isShown = (text: string) => screen.queryByText(text) !== null;
const chosen = () =>
  screen
    .queryAllByRole('radio', { checked: true })
    .map(({ props }) => props.accessibilityLabel as string);

const points = {
  title: 'points',
  primaryButtonLabel: 'buy',
  secondaryButtonLabel: 'later',
  purchase: { position: 'body2' },
} as const;

test('the purchase sheet yields the hot pack untouched, and after a swap only what is tapped', async () => {
  const sheets = setUp();
  const answer = jest.fn();
  await settle(() => sheets.askForPack(points).then(answer));
  expect(chosen()).toEqual(['비스킷 64개, ¥1,200']);
  await press('buy');
  expect(answer).toHaveBeenCalledWith({
    action: 'primary',
    value: expect.objectContaining({ serverItem: expect.objectContaining({ amount: 60 }) }),
  });

  await settle(() => sheets.askForPack(points).then(answer));
  expect(chosen()).toEqual(['비스킷 64개, ¥1,200']);
  await press('buy');
  expect(answer).toHaveBeenLastCalledWith({ action: 'primary', value: null });

  await settle(() => sheets.askForPack(points).then(answer));
  await press('비스킷 20개, ¥480');
  await press('buy');
  expect(answer).toHaveBeenLastCalledWith({
    action: 'primary',
    value: expect.objectContaining({ serverItem: expect.objectContaining({ amount: 20 }) }),
  });
});

test('without a hot pack nothing is chosen for the user', async () => {
  const sheets = setUp({
    change: ({ consumable }) => consumable.bottomSheetProducts.splice(1, 1),
  });
  const answer = jest.fn();
  await settle(() => sheets.askForPack(points).then(answer));
  expect(chosen()).toEqual([]);
  await press('buy');
  expect(answer).toHaveBeenCalledWith({ action: 'primary', value: null });
});

const sendLike = '친구 신청 20개 무료';
const subscribed = ({ subscription }: PurchaseContext) =>
  void Object.assign(subscription, { isSubscribed: true });

test.each<[string, Shop, 'send_like' | 'unlock_profile' | undefined, string | undefined]>([
  ['a like', {}, 'send_like', sendLike],
  ['a profile', {}, 'unlock_profile', '프로필 무제한 보기'],
  ['anything else', {}, undefined, undefined],
  ['a like of a subscriber', { change: subscribed }, 'send_like', undefined],
  ['a like where no plans are sold', { isSubscriptionAvailable: false }, 'send_like', undefined],
])('beside the packs for %s', async (_name, shop, subscriptionType, offer) => {
  const sheets = setUp(shop);
  const answer = jest.fn();
  await settle(() => sheets.askForPack({ ...points, subscriptionType }).then(answer));
  expect(isShown('가장 추천하는 가성비 상품')).toBe(offer !== undefined);
  if (offer === undefined) return;
  expect(isShown(offer)).toBe(true);
  await press('확인하기');
  expect(answer).toHaveBeenCalledWith({ action: 'subscription' });
  expect(isShown('points')).toBe(true);
});

const [basic, chat] = ['베이직 플랜, ¥2,980', '무제한 대화, ¥1,480'];

test('the subscription sheet preselects the best plan and yields the one that is tapped', async () => {
  const sheets = setUp();
  const answer = jest.fn();
  await settle(() => sheets.askForPlan('open_chat').then(answer));
  expect(chosen()).toEqual([basic]);
  await press(chat);
  expect(chosen()).toEqual([chat]);
  await press('구독하기');
  expect(answer).toHaveBeenCalledWith({
    action: 'primary',
    value: {
      product: expect.objectContaining({
        customItem: expect.objectContaining({ productId: 'tolvane_chatplan' }),
      }),
    },
  });
});

test('a plan that is only presented is bought without a tap', async () => {
  const sheets = setUp();
  const answer = jest.fn();
  await settle(() => sheets.askForPlan('send_like').then(answer));
  expect(screen.queryAllByRole('radio')).toEqual([]);
  await press('구독하기');
  expect(answer).toHaveBeenCalledWith({
    action: 'primary',
    value: {
      product: expect.objectContaining({ customItem: expect.objectContaining({ isBest: true }) }),
    },
  });
});

test('a lower plan tells from when it applies', async () => {
  const sheets = setUp({
    change: ({ subscription }) => {
      subscription.downgradableProducts = subscription.products.slice(1);
      subscription.subscriptionInfo = {
        planId: 1,
        transactionToken: '',
        periodStartAt: '2026-05-01T03:00:00',
        periodEndAt: '2026-06-01T03:00:00',
        autoRenew: true,
      };
    },
  });
  await settle(() => sheets.askForPlan('downgrade'));
  expect(chosen()).toEqual([chat]);
  expect(['2026.06.01부터 적용', '변경하기', '취소'].filter((text) => !isShown(text))).toEqual([]);
});
