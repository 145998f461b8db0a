import { useTranslation } from 'react-i18next';

import { userEvent } from '@/core/analytics';
import type { PurchaseSheetContext } from '@/people/points/pointSale';
import { useBottomSheet } from '@/ui/sheets';

import { usePurchaseContext } from '../core/usePurchaseContext';
import { askForPack } from '../sheets/askForPack';
import { sellInSheet } from './sellInSheet';
import type { ConsumablePurchase } from './types';
import { useSubscriptionPurchase } from './useSubscriptionPurchase';

/** The paid actions that a plan makes free. */
const subscriptionOffers: Partial<Record<PurchaseSheetContext, 'send_like' | 'unlock_profile'>> = {
  send_like: 'send_like',
  unlock_profile_received_up: 'unlock_profile',
  unlock_profile_profile_view: 'unlock_profile',
};

/** Sells points. */
export function useConsumablePurchase(): ConsumablePurchase {
  const { t } = useTranslation();
  const { buyPack } = usePurchaseContext();
  const { purchaseSubscriptionWithBottomSheet } = useSubscriptionPurchase();
  const sheets = useBottomSheet();

  return {
    purchaseConsumableWithBottomSheet: ({ args, onSuccess, onClose }) => {
      const { context } = args;
      const subscriptionType = subscriptionOffers[context];
      const request = {
        ...args,
        primaryButtonLabel: t('구매하기.t'),
        secondaryButtonLabel: t('다음에 할게요.t'),
        purchase: { position: 'body2' as const },
        subscriptionType,
      };
      userEvent.log('view_purchase_bottom_sheet', { context });
      return sellInSheet({
        choose: async () => {
          const choice = await askForPack(sheets, request);
          return choice.action === 'primary'
            ? { action: 'primary', product: choice.value }
            : choice;
        },
        showBusy: () => void askForPack(sheets, { ...request, primaryButtonLoading: true }),
        sheets,
        buy: (product) => buyPack(product, { source: 'dialog', context }),
        buySubscription:
          subscriptionType &&
          (() =>
            purchaseSubscriptionWithBottomSheet({
              args: { type: subscriptionType, context },
              onSuccess: () => true,
            }).catch(() => false)),
        onSuccess,
        onClose,
      });
    },
  };
}
