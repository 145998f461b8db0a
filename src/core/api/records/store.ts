import type { ServerTime } from './common';

/** A point pack as the server sells it. */
export interface ProduceItem {
  id: number;
  /** The store id of the pack. */
  type: string;
  amount: number;
  extraAmount?: number | null;
  discountRate?: number | null;
}

export interface StoreBanner {
  imagePath: string;
}

export interface StorePromotion {
  isPromotionActive: boolean;
  itemExtraAmountColor?: string;
}

export interface ProduceItems {
  produceItems: ProduceItem[];
  banner?: StoreBanner | null;
  promotion?: StorePromotion | null;
}

export interface SubscriptionPlan {
  id: number;
  /** The store id of the plan. */
  productId: string;
  features: {
    ultimateOpenConnection: boolean;
    monthlySendLikes: number;
    ultimateProfileView: boolean;
  };
}

export interface SubscriptionInfo {
  planId: number;
  transactionToken: string;
  periodStartAt: ServerTime;
  periodEndAt: ServerTime;
  autoRenew: boolean;
}

export interface SubscriptionStatus {
  hasActiveSubscription: boolean;
  subscription?: SubscriptionInfo | null;
}

export interface SubscriptionRegistration {
  planId: number;
  transactionToken: string;
}

export interface SubscriptionRegistered {
  /** "active" once the plan runs. */
  status: string;
}

export interface StoreBalance {
  /** "point" for biscuits. */
  category: string;
  balance: number;
}

export interface PurchaseReceipt {
  itemCategory: string;
  itemId: number;
  receiptType: string;
  receiptCode: string;
  receiptDetail: string;
}

export interface PurchaseResult {
  purchasedBalanceAmount: number;
  updatedBalanceAmount: number;
}

export type ConsumableActionType =
  | 'send_like'
  | 'send_special_like'
  | 'open_connection'
  | 'profile_unlock'
  | 'more_nearby_recommendation'
  | 'more_irregular_recommendation'
  | 'change_nickname';

/** The price, or the free allowance, of one paid action. */
export interface ConsumableItem {
  isConsumable: boolean;
  itemCategory?: 'goods' | 'point';
  itemAmount?: number;
  balance?: number;
}

export interface TransactionHistory {
  id: number;
  createdAt: ServerTime;
  expiredAt?: ServerTime | null;
  increment: number;
  itemName: string;
  context: string;
  balance: number;
}

export interface TransactionHistories {
  transactionHistories: TransactionHistory[];
  expiringBalance: number;
}

export interface ExpiringBalance {
  id: number;
  expiredAt: ServerTime;
  amount: number;
}
