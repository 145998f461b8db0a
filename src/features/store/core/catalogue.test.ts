import { initI18n } from '@/core/i18n';
import type { StoreSubscription } from '@/platform/billing/types';

import { buildSubscriptionBottomSheetOption } from './buildSubscriptionBottomSheetOption';
import { comparePlans, joinPacks, joinPlans } from './joinProducts';
import { getPurchaseType } from './productKinds';
import { buildSubscriptionRequest } from './subscriptionRequest';

const inStore = (id: string): StoreSubscription => ({ id, platform: 'android', title: id });
const basic = 'tolvane_chatplan_basic';
const chat = 'tolvane_chatplan';

const features = { ultimateOpenConnection: true, monthlySendLikes: 10, ultimateProfileView: false };
const createPlans = () =>
  joinPlans(
    [chat, basic, 'tolvane_unknown'].map(inStore),
    [chat, basic, 'tolvane_unknown'].map((productId, index) => ({
      id: index + 1,
      productId,
      features,
    })),
  );

beforeAll(() => initI18n('ko'));

test('a pack is on sale when the store and the server have it, smallest first', () => {
  const packs = joinPacks(['c', 'b', 'a', 'only-store'].map(inStore), [
    { id: 1, type: 'a', amount: 60, extraAmount: 70, discountRate: null },
    { id: 2, type: 'b', amount: 130, discountRate: 0 },
    { id: 3, type: 'c', amount: 130 },
    { id: 4, type: 'only-server', amount: 1 },
  ]);
  expect(
    packs.map(({ iapItem, serverItem, customItem }) => [
      iapItem.id,
      serverItem.discountRate,
      customItem.point,
      customItem.isHot,
      customItem.isBest,
    ]),
  ).toEqual([
    ['a', 58, 130, true, false],
    ['c', 58, 130, false, true],
    ['b', 0, 130, false, true],
  ]);
});

test('a plan without texts is not on sale; the highest comes first', () => {
  const plans = createPlans();
  expect(plans.map(({ customItem }) => customItem.productId)).toEqual([basic, chat]);
  expect(Object.values(plans[0]?.customItem.benefit ?? {})).toEqual([
    { title: '무제한 대화 열기', active: true },
    { title: '친구 신청 20개 무료', active: true },
    { title: '무제한 프로필 보기', active: false },
  ]);
});

test.each([
  ['the lower plan', 1, [basic], []],
  ['the higher plan', 2, [], [chat]],
  ['an unknown plan', 9, [], []],
  ['no plan', undefined, [], []],
])('%s leads up and down', (_, planId, upgrades, downgrades) => {
  const { upgradeableProducts, downgradableProducts } = comparePlans(createPlans(), planId);
  const idsOf = (plans: typeof upgradeableProducts) => plans.map(({ iapItem }) => iapItem.id);
  expect([idsOf(upgradeableProducts), idsOf(downgradableProducts)]).toEqual([upgrades, downgrades]);
});

test.each([
  ['a first plan', basic, undefined, undefined],
  ['the same plan', basic, basic, undefined],
  ['a higher plan', basic, chat, 'charge-prorated-price'],
  ['a lower plan', chat, basic, 'deferred'],
])('the store hears of the running plan when it is replaced: %s', (_, next, current, mode) => {
  const { request } = buildSubscriptionRequest({
    targetSubscription: {
      ...inStore(next),
      subscriptionOffers: [{ offerTokenAndroid: 'offer' }, { offerTokenAndroid: null }],
    },
    currentProductId: current,
    currentTransactionToken: 'running',
  });
  expect(request.google).toEqual({
    skus: [next],
    subscriptionOffers: [{ sku: next, offerToken: 'offer' }],
    ...(mode && {
      purchaseToken: 'running',
      subscriptionProductReplacementParams: { oldProductId: current, replacementMode: mode },
    }),
  });
});

test.each([
  ['upgrade', 1, [basic], ['60%'], basic],
  ['downgrade', 2, [chat], ['60%'], chat],
  ['upgrade', 2, [], ['60%'], undefined],
  ['send_like', undefined, [basic], ['65%'], undefined],
  ['open_chat', undefined, [basic, chat], ['80%'], undefined],
  ['anything else', undefined, [basic, chat], undefined, undefined],
])('the sheet for "%s" with plan %s', (type, planId, ids, snapPoints, selectedProductId) => {
  const products = createPlans();
  const option = buildSubscriptionBottomSheetOption({
    type,
    subscription: { products, ...comparePlans(products, planId) },
    t: (key) => key,
  });
  expect(option.products.map(({ iapItem }) => iapItem.id)).toEqual(ids);
  expect(option).toMatchObject({ ...(snapPoints && { snapPoints }) });
  expect(option.selectedProductId).toBe(selectedProductId);
});

test('purchases are told apart by their product', () => {
  expect([undefined, 'tolvane_point_20', basic, 'other'].map(getPurchaseType)).toEqual([
    'unknown',
    'consumable',
    'subscription',
    'unknown',
  ]);
});
