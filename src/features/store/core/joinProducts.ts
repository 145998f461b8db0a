import type { ProduceItem, SubscriptionPlan } from '@/core/api/records/store';
import { translate } from '@/core/i18n';
import type { TextKey } from '@/core/i18n';

import { SUBSCRIPTION_PLAN_PRIORITY } from './productKinds';
import type {
  ConsumableProduct,
  StoreProduct,
  StoreSubscription,
  SubscriptionBenefit,
  SubscriptionProduct,
} from './types';

const usualDiscountRate = 58;
const bestAmount = 130;
const hotAmount = 60;

/** A pack is on sale when both the store and the server have it. Smallest first. */
export function joinPacks(
  storeProducts: readonly StoreProduct[],
  produceItems: readonly ProduceItem[],
): ConsumableProduct[] {
  return storeProducts
    .flatMap((iapItem) => {
      const item = produceItems.find(({ type }) => type === iapItem.id);
      if (!item) return [];
      const { amount, extraAmount, discountRate } = item;
      return {
        iapItem,
        serverItem: { ...item, discountRate: discountRate ?? usualDiscountRate },
        customItem: {
          point: amount + (extraAmount ?? 0),
          price: iapItem.price ?? 0,
          isBest: amount === bestAmount,
          isHot: amount === hotAmount,
        },
      };
    })
    .sort((one, other) => one.serverItem.amount - other.serverItem.amount);
}

type PlanTexts = { title: TextKey; description: TextKey; isBest: boolean };

const planTexts: Record<string, PlanTexts | undefined> = {
  tolvane_chatplan_basic: {
    title: '베이직 플랜.t',
    description: '가장 추천하는 가성비 상품.t',
    isBest: true,
  },
  tolvane_chatplan: { title: '무제한 대화.t', description: '무제한 대화.t', isBest: false },
};

const freeLikes = 20;

const describeBenefit = (features: SubscriptionPlan['features']): SubscriptionBenefit => ({
  ultimateOpenConnection: {
    title: translate('무제한 대화 열기.t'),
    active: features.ultimateOpenConnection,
  },
  monthlySendLikes: {
    title: translate('친구 신청 {{value}}개 무료.t', { value: freeLikes }),
    active: features.monthlySendLikes > 0,
  },
  ultimateProfileView: {
    title: translate('무제한 프로필 보기.t'),
    active: features.ultimateProfileView,
  },
});

/** A plan is on sale when the store and the server have it, and the app has words for it. Highest first. */
export function joinPlans(
  storeSubscriptions: readonly StoreSubscription[],
  plans: readonly SubscriptionPlan[],
): SubscriptionProduct[] {
  return storeSubscriptions
    .flatMap((iapItem) => {
      const productId = iapItem.id;
      const plan = plans.find((each) => each.productId === productId);
      const texts = planTexts[productId];
      const priority = SUBSCRIPTION_PLAN_PRIORITY[productId];
      if (!plan || !texts || priority === undefined) return [];
      return {
        iapItem,
        serverItem: plan,
        customItem: {
          productId,
          title: translate(texts.title),
          description: translate(texts.description),
          benefit: describeBenefit(plan.features),
          priority,
          isBest: texts.isBest,
          localizedPrice: iapItem.displayPrice ?? '',
          price: iapItem.price ?? 0,
          currency: iapItem.currency ?? '',
        },
      };
    })
    .sort((one, other) => one.customItem.priority - other.customItem.priority);
}

/** Which of the plans, highest first, the user has, and which stand above and below it. */
export function comparePlans(products: readonly SubscriptionProduct[], planId?: number) {
  const subscribedProduct = products.find(({ serverItem }) => serverItem.id === planId);
  const priority = subscribedProduct?.customItem.priority ?? NaN;
  return {
    subscribedProduct,
    upgradeableProducts: products.filter(({ customItem }) => customItem.priority < priority),
    downgradableProducts: products.filter(({ customItem }) => customItem.priority > priority),
  };
}
