import { fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { i18n, initI18n } from '@/core/i18n';

import { samplePurchaseContext } from '../../../../../gallery/pages/storeSamples';
import { PurchaseReactContext, type PurchaseContext } from '../../core/PurchaseProvider';
import { SubscriptionScreen } from './SubscriptionScreen';

const mockFlow = {
  changeSubscription: jest.fn(),
  openManageSubscriptions: jest.fn(async () => undefined),
};
const buyPlan = jest.fn();
jest.mock('../../flows/useSubscriptionPurchase', () => ({
  useSubscriptionPurchase: () => mockFlow,
}));
jest.mock('@/core/session', () => ({ useSession: () => ({ isSubscriptionAvailable: true }) }));
jest.mock('@/ui/hooks/useChannelTalkChat', () => ({ useChannelTalkChat: () => ({}) }));

beforeAll(() => initI18n('ko'));
beforeEach(() => jest.clearAllMocks());

const phone = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 47, right: 0, bottom: 34, left: 0 },
};

type Held = { plan: 'basic' | 'chat' | 'unknown'; autoRenew: boolean };

function open(held?: Held) {
  const context = samplePurchaseContext(i18n.t, true);
  const [basic, chat] = context.subscription.products;
  const holding: Partial<PurchaseContext['subscription']> = held
    ? {
        isSubscribed: true,
        subscribedProduct: { basic, chat, unknown: undefined }[held.plan],
        upgradeableProducts: held.plan === 'chat' && basic ? [basic] : [],
        subscriptionInfo: {
          planId: 1,
          transactionToken: '',
          periodStartAt: '2026-05-01T03:00:00',
          periodEndAt: '2026-06-01T03:00:00',
          autoRenew: held.autoRenew,
        },
      }
    : {};
  render(
    <PurchaseReactContext
      value={{ ...context, buyPlan, subscription: { ...context.subscription, ...holding } }}
    >
      <SafeAreaProvider initialMetrics={phone}>
        <SubscriptionScreen />
      </SafeAreaProvider>
    </PurchaseReactContext>,
  );
}

const headings = () => screen.getAllByRole('heading').map(({ props }) => props.children as string);
const buttons = () =>
  screen.getAllByRole('button').map(({ props }) => props.accessibilityLabel as string);
const press = (label: string) => fireEvent.press(screen.getByLabelText(label));

test.each<[string, Held | undefined, string[], string[]]>([
  ['no plan', undefined, ['전체'], ['베이직 플랜 구독', '무제한 대화 구독']],
  [
    'a plan that is sold no more',
    { plan: 'unknown', autoRenew: true },
    ['전체'],
    ['베이직 플랜 구독', '무제한 대화 구독'],
  ],
  ['the highest plan', { plan: 'basic', autoRenew: true }, ['현재 구독'], ['더보기']],
  [
    'a lower plan',
    { plan: 'chat', autoRenew: true },
    ['현재 구독', '업그레이드 추천'],
    ['더보기', '업그레이드 하기'],
  ],
  ['a plan that ends', { plan: 'basic', autoRenew: false }, ['만료 예정'], ['갱신하기']],
])('somebody with %s sees', (_name, held, sections, actions) => {
  open(held);
  expect(headings()).toEqual(['정기 구독', ...sections]);
  expect(buttons()).toEqual(['뒤로 가기', ...actions]);
});

test('a running plan shows what it gives and when it is paid again', () => {
  open({ plan: 'chat', autoRenew: true });
  const texts = ['이용 중', '2026.05.01', '다음 결제일', '2026.06.01', '월 ¥1,480 (VAT 포함)'];
  expect(texts.filter((text) => !screen.queryByText(text))).toEqual([]);
  // Only the recommended plan has it.
  expect(screen.getAllByText('친구 신청 20개 무료')).toHaveLength(1);
});

test('each card leads on to its own step', () => {
  open();
  press('무제한 대화 구독');
  expect(buyPlan).toHaveBeenCalledWith(
    expect.objectContaining({
      serverItem: expect.objectContaining({ productId: 'tolvane_chatplan' }),
    }),
    { source: 'subscription_store' },
  );
  screen.unmount();

  for (const [plan, changeType] of [
    ['basic', 'downgrade'],
    ['chat', 'upgrade'],
  ] as const) {
    open({ plan, autoRenew: true });
    press('더보기');
    expect(mockFlow.changeSubscription).toHaveBeenLastCalledWith({ changeType });
    screen.unmount();
  }

  open({ plan: 'basic', autoRenew: false });
  press('갱신하기');
  expect(mockFlow.openManageSubscriptions).toHaveBeenCalledTimes(1);
});
