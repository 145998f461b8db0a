import type { TextKey } from '@/core/i18n';

import type { PurchaseContext } from './PurchaseProvider';
import type { SubscriptionProduct } from './types';

type Subscription = Pick<
  PurchaseContext['subscription'],
  'products' | 'subscriptionInfo' | 'upgradeableProducts' | 'downgradableProducts'
>;

type SubscriptionBottomSheetOption = {
  products: SubscriptionProduct[];
  title?: string;
  description?: string;
  /** How tall the sheet opens. */
  snapPoints?: string[];
  /** Store id of the plan chosen at first; without it that is the best one. */
  selectedProductId?: string;
  /** The day from which a change of plan applies. */
  renewsAt?: string;
  primaryButtonLabel?: string;
  secondaryButtonLabel?: string;
  cardType?: 'full';
};

type Options = {
  /** Web pages name types too, so an unknown one can arrive. */
  type?: string;
  subscription: Subscription;
  t: (key: TextKey) => string;
};

const heightFor = (products: readonly unknown[]) => [products.length > 1 ? '80%' : '60%'];

/** What the subscription sheet shows when it opens for the reason that `type` names. */
export function buildSubscriptionBottomSheetOption({
  type,
  subscription,
  t,
}: Options): SubscriptionBottomSheetOption {
  const { products, subscriptionInfo, upgradeableProducts, downgradableProducts } = subscription;
  const bestProducts = products.filter(({ customItem }) => customItem.isBest);
  const atOnce = t('결제 완료 후 즉시 혜택을 받을 수 있어요.t');

  switch (type) {
    case 'default_best_product':
      return {
        products: bestProducts,
        title: t('한달 무제한으로 사용해 보세요.t'),
        description: atOnce,
        snapPoints: ['60%'],
      };
    case 'default_products':
      return {
        products,
        title: t('한달 무제한으로 사용해 보세요.t'),
        description: atOnce,
        snapPoints: ['80%'],
      };
    case 'upgrade':
      return {
        products: upgradeableProducts,
        title: t('지금 바로 혜택 받을 수 있어요.t'),
        description: t('차액만 결제하고 더 많은 혜택을 받을 수 있어요.t'),
        selectedProductId: upgradeableProducts[0]?.customItem.productId,
        snapPoints: heightFor(upgradeableProducts),
      };
    case 'downgrade':
      return {
        products: downgradableProducts,
        title: t('더 저렴한 상품으로 변경할까요?.t'),
        renewsAt: subscriptionInfo?.periodEndAt,
        primaryButtonLabel: t('변경하기.t'),
        secondaryButtonLabel: t('취소.t'),
        selectedProductId: downgradableProducts[0]?.customItem.productId,
        snapPoints: heightFor(downgradableProducts),
      };
    case 'open_chat':
      return {
        products,
        title: t('무제한으로 대화를 해보세요.t'),
        description: atOnce,
        snapPoints: ['80%'],
      };
    case 'send_like':
      return {
        products: bestProducts,
        title: t('무료로 친구 신청이 가능해요.t'),
        description: atOnce,
        cardType: 'full',
        snapPoints: ['65%'],
      };
    case 'unlock_profile':
      return {
        products: bestProducts,
        title: t('무료로 프로필 확인이 가능해요.t'),
        description: atOnce,
        cardType: 'full',
        snapPoints: ['65%'],
      };
    default:
      return { products };
  }
}
