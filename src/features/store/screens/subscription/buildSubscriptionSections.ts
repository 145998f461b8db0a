import type { TFunction } from 'i18next';

import type { PurchaseContext } from '../../core/PurchaseProvider';
import type { SubscriptionProduct } from '../../core/types';
import type { SubscriptionPurchase } from '../../flows/useSubscriptionPurchase';
import type { SubscriptionCardProps } from '../../sheets/cards/SubscriptionCardProps';

type SubscriptionSection = { title: string; data: SubscriptionCardProps[] };

type Sources = {
  t: TFunction;
  subscription: Pick<
    PurchaseContext['subscription'],
    'products' | 'upgradeableProducts' | 'subscribedProduct' | 'isSubscribed' | 'subscriptionInfo'
  >;
  onSubscribe: (product: SubscriptionProduct) => void;
} & Pick<SubscriptionPurchase, 'changeSubscription' | 'openManageSubscriptions'>;

/** What the user can do about plans: choose one, change the one that runs, or keep one that ends. */
export function buildSubscriptionSections({
  t,
  subscription,
  onSubscribe,
  changeSubscription,
  openManageSubscriptions,
}: Sources): SubscriptionSection[] {
  const { products, upgradeableProducts, subscribedProduct, isSubscribed, subscriptionInfo } =
    subscription;

  const offer = (product: SubscriptionProduct): SubscriptionCardProps => ({
    ...product.customItem,
    state: 'default',
    onPress: () => onSubscribe(product),
  });

  if (!isSubscribed || !subscribedProduct)
    return [{ title: t('전체.t'), data: products.map(offer) }];

  const held = {
    ...subscribedProduct.customItem,
    startedAt: subscriptionInfo?.periodStartAt,
    renewsAt: subscriptionInfo?.periodEndAt,
  };
  if (!subscriptionInfo?.autoRenew)
    return [
      {
        title: t('만료 예정.t'),
        data: [{ ...held, state: 'cancelled', onPress: () => void openManageSubscriptions() }],
      },
    ];

  const hasUpgrade = upgradeableProducts.length > 0;
  const onPressMore = () =>
    changeSubscription({ changeType: hasUpgrade ? 'upgrade' : 'downgrade' });
  return [
    { title: t('현재 구독.t'), data: [{ ...held, state: 'active', onPressMore }] },
    ...(hasUpgrade
      ? [
          {
            title: t('업그레이드 추천.t'),
            data: upgradeableProducts.map((product) => ({
              ...offer(product),
              isUpgradeRecommended: true,
            })),
          },
        ]
      : []),
  ];
}
