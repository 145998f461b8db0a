/*
 * Makes up the products and the purchase context that let store components render without a
 * connection. Packs and plans are built by functions, because prices depend on the country and
 * plan texts on the translator. samplePurchaseContext then puts both into the lists of an
 * otherwise unconnected store.
 */
import type { TFunction } from 'i18next';

import {
  storeWithoutConnection,
  type PurchaseContext,
} from '@/features/store/core/PurchaseProvider';
import type { ConsumableProduct, SubscriptionProduct } from '@/features/store/core/types';

/** The last pack is larger than any on sale. */
const packs = [
  { amount: 20, extraAmount: 0, discountRate: 0, prices: ['₩4,400', '¥480'] },
  { amount: 60, extraAmount: 4, discountRate: 15, prices: ['₩11,000', '¥1,200'] },
  { amount: 130, extraAmount: 15, discountRate: 30, prices: ['₩22,000', '¥2,400'] },
  { amount: 1300, extraAmount: 450, discountRate: 58, prices: ['₩1,099,000', '¥119,000'] },
];

/**
 * Each pack is spread over the three parts of a product. The points are the sum of amount and
 * extra, so the pack of 60 with 4 extra gives 64, and the price is the second of its pair for
 * Japan, else the first.
 */
export const samplePacks = (isJapan: boolean): ConsumableProduct[] =>
  packs.map(({ amount, extraAmount, discountRate, prices }, index) => ({
    iapItem: {
      id: `tolvane_point_${amount}`,
      platform: 'android',
      title: '',
      displayPrice: prices[isJapan ? 1 : 0],
    },
    serverItem: {
      id: index,
      type: `tolvane_point_${amount}`,
      amount,
      extraAmount,
      discountRate,
    },
    customItem: {
      point: amount + extraAmount,
      price: 0,
      isBest: amount === 130,
      isHot: amount === 60,
    },
  }));

/**
 * Takes `t` as a parameter because this is a plain function, where the translation hook cannot be
 * called.
 */
export function samplePlans(t: TFunction): SubscriptionProduct[] {
  // `isBest` chooses more than a badge: it also sets the title, the description and which benefits
  // are active. The best plan has all three, the other only the open connection. The price is
  // grouped by locale, typically 2980 to ¥2,980.
  const plan = (id: number, productId: string, price: number, isBest: boolean) => ({
    iapItem: { id: productId, platform: 'android' as const, title: '' },
    serverItem: {
      id,
      productId,
      features: { ultimateOpenConnection: true, monthlySendLikes: 0, ultimateProfileView: isBest },
    },
    customItem: {
      productId,
      title: isBest ? t('베이직 플랜.t') : t('무제한 대화.t'),
      description: isBest ? t('가장 추천하는 가성비 상품.t') : t('무제한 대화.t'),
      benefit: {
        ultimateOpenConnection: { title: t('무제한 대화 열기.t'), active: true },
        monthlySendLikes: {
          title: t('친구 신청 {{value}}개 무료.t', { value: 20 }),
          active: isBest,
        },
        ultimateProfileView: { title: t('무제한 프로필 보기.t'), active: isBest },
      },
      priority: id,
      isBest,
      localizedPrice: `¥${price.toLocaleString()}`,
      price,
      currency: 'JPY',
    },
  });
  return [plan(1, 'tolvane_chatplan_basic', 2980, true), plan(2, 'tolvane_chatplan', 1480, false)];
}

/**
 * Wraps data in the shape of a query that has finished well: not pending and without an error.
 */
const loaded = <Data>(data: Data) => ({
  data,
  isPending: false,
  isLoadingError: false,
  error: null,
  // Resolves at once and leaves the data as it is, so callers can await a refresh.
  refetch: () => Promise.resolve(),
});

/** A store with something in each of its lists. */
export const samplePurchaseContext = (t: TFunction, isJapan: boolean): PurchaseContext => {
  // The unconnected store supplies every field that is not replaced below. Its two parts are
  // spread separately, since spreading the outer object alone would lose their remaining fields.
  const { consumable, subscription } = storeWithoutConnection;
  // One array feeds the query, the product list and the sheet. The sheet gets the first three,
  // which leaves out the very large pack of 1300.
  const products = samplePacks(isJapan);
  return {
    ...storeWithoutConnection,
    consumable: {
      ...consumable,
      query: loaded({ products }),
      products,
      bottomSheetProducts: products.slice(0, 3),
    },
    subscription: {
      ...subscription,
      plansQuery: loaded({}),
      statusQuery: loaded({}),
      products: samplePlans(t),
    },
  };
};
