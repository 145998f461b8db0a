import type { PropsWithChildren } from 'react';
import { useTranslation } from 'react-i18next';

import { userEvent } from '@/core/analytics';
import {
  PointSaleContext,
  type PurchaseSheetArgs,
  type PurchaseSheetContext,
  type SheetPurchase,
} from '@/people/points/pointSale';
import type { BottomSheetOperations } from '@/ui/sheets';

import { usePurchaseContext } from '../core/PurchaseProvider';
import { askForPack } from '../sheets/askForPack';
import { sellInSheet } from './sellInSheet';
import { usePlanSale } from './useSubscriptionPurchase';

/** The paid actions that a plan makes free. */
const subscriptionOffers: Partial<Record<PurchaseSheetContext, 'send_like' | 'unlock_profile'>> = {
  send_like: 'send_like',
  unlock_profile_received_up: 'unlock_profile',
  unlock_profile_profile_view: 'unlock_profile',
};

/** Lets a screen sell points to whoever has too few for a paid action. */
export function PointSaleProvider({ children }: PropsWithChildren) {
  const { t } = useTranslation();
  const { buyPack } = usePurchaseContext();
  const sellPlanIn = usePlanSale();

  const sellPointsIn =
    (sheets: BottomSheetOperations): SheetPurchase<PurchaseSheetArgs> =>
    ({ args, onSuccess, onClose }) => {
      const { context } = args;
      const subscriptionType = subscriptionOffers[context];
      const question = {
        ...args,
        primaryButtonLabel: t('구매하기.t'),
        secondaryButtonLabel: t('다음에 할게요.t'),
        purchase: { position: 'body2' as const },
        subscriptionType,
      };
      userEvent.log('view_purchase_bottom_sheet', { context });
      return sellInSheet({
        choose: async () => {
          const choice = await askForPack(sheets, question);
          return choice.action === 'primary'
            ? { action: 'primary', product: choice.value }
            : choice;
        },
        showBusy: () => void askForPack(sheets, { ...question, primaryButtonLoading: true }),
        sheets,
        buy: (pack) => buyPack(pack, { source: 'dialog', context }),
        buySubscription:
          subscriptionType &&
          (() =>
            sellPlanIn(sheets)({
              args: { type: subscriptionType, context },
              onSuccess: () => true,
            }).catch(() => false)),
        onSuccess,
        onClose,
      });
    };

  return <PointSaleContext value={sellPointsIn}>{children}</PointSaleContext>;
}
