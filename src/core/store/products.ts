import type { ProduceItem, SubscriptionPlan } from '@/core/api/records/store';
import type { StoreProduct, StoreSubscription } from '@/platform/billing/types';

/** A point pack on sale. */
export type ConsumableProduct = {
  iapItem: StoreProduct;
  serverItem: ProduceItem & { discountRate: number };
  customItem: {
    /** With the bonus. */
    point: number;
    price: number;
    isBest: boolean;
    isHot: boolean;
  };
};

type SubscriptionBenefitName =
  'ultimateOpenConnection' | 'monthlySendLikes' | 'ultimateProfileView';

/** In the order in which they are shown. */
export type SubscriptionBenefit = Record<
  SubscriptionBenefitName,
  { title: string; active: boolean }
>;

/** A monthly plan on sale. */
export type SubscriptionProduct = {
  iapItem: StoreSubscription;
  serverItem: SubscriptionPlan;
  customItem: {
    productId: string;
    title: string;
    description: string;
    benefit: SubscriptionBenefit;
    /** A smaller number is a higher plan. */
    priority: number;
    isBest: boolean;
    localizedPrice: string;
    price: number;
    currency: string;
  };
};
