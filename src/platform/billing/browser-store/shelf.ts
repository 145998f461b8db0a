import { getPageLanguage } from '@/platform/pageLanguage';

import type { StoreProduct, StoreSubscription } from '../types';

type Language = 'ko' | 'ja';
type Wares = { id: string; title: Record<Language, string>; price: Record<Language, number> };

const packs: Wares[] = [
  [20, 4_400, 480],
  [60, 11_000, 1_200],
  [130, 22_000, 2_400],
  [300, 44_000, 4_800],
  [700, 88_000, 9_800],
].map(([amount = 0, won = 0, yen = 0]) => ({
  id: `tolvane_point_${amount}`,
  title: { ko: `비스킷 ${amount}개`, ja: `ビスケット${amount}枚` },
  price: { ko: won, ja: yen },
}));

const plans: Wares[] = [
  {
    id: 'tolvane_chatplan_basic',
    title: { ko: '베이직 플랜', ja: 'ベーシックプラン' },
    price: { ko: 39_000, ja: 3_900 },
  },
  {
    id: 'tolvane_chatplan',
    title: { ko: '무제한 대화', ja: 'トークし放題' },
    price: { ko: 19_000, ja: 1_900 },
  },
];

const currencies: Record<Language, string> = { ko: 'KRW', ja: 'JPY' };

function label({ id, title, price }: Wares): StoreProduct {
  const language = getPageLanguage();
  const currency = currencies[language];
  const amount = price[language];
  return {
    id,
    platform: 'android',
    title: title[language],
    price: amount,
    currency,
    displayPrice: new Intl.NumberFormat(language, { style: 'currency', currency }).format(amount),
  };
}

const sell = (wares: Wares[], ids: readonly string[]) =>
  wares.filter(({ id }) => ids.includes(id)).map(label);

export const sellPacks = (ids: readonly string[]): StoreProduct[] => sell(packs, ids);

export const sellPlans = (ids: readonly string[]): StoreSubscription[] =>
  sell(plans, ids).map((plan) => ({
    ...plan,
    subscriptionOffers: [{ offerTokenAndroid: `offer-${plan.id}` }],
  }));
