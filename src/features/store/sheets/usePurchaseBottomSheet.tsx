import { useSession } from '@/core/session';
import { BottomSheetSlotPosition } from '@/ui/sheets';
import type { StoreSheets } from '@/ui/sheets/storeSheets';
import { personHeader, SparkBadge } from '@/ui/sheets/typed/personHeader';

import type { ConsumableProduct } from '../core/types';
import { usePurchaseContext } from '../core/usePurchaseContext';
import { PurchaseSheetBody } from './PurchaseSheetBody';

/** Sells points in the middle of a paid action. */
export function usePurchaseBottomSheet() {
  const { isSubscriptionAvailable } = useSession();
  const { isSubscribed } = usePurchaseContext().subscription;
  const isPlanOffered = isSubscriptionAvailable && !isSubscribed;

  const openPurchaseBottomSheet: StoreSheets['openPurchaseBottomSheet'] = (request, sheet) => {
    const { profile, purchase, primaryButtonLabel, secondaryButtonLabel } = request;
    let chosen: ConsumableProduct | null = null;
    sheet.open({
      title: request.title,
      description: request.description,
      costs: true,
      primaryButton:
        primaryButtonLabel === undefined
          ? undefined
          : {
              label: primaryButtonLabel,
              loading: request.primaryButtonLoading,
              onPress: () => {
                request.onPressPrimary?.({ value: chosen });
                return false;
              },
            },
      secondaryButton:
        secondaryButtonLabel === undefined
          ? undefined
          : { label: secondaryButtonLabel, onPress: () => true },
      onClose: request.onClose,
      ...(profile
        ? {
            [BottomSheetSlotPosition[profile.position]]: personHeader(
              profile,
              undefined,
              request.context === 'send_special_like' ? <SparkBadge /> : undefined,
            ),
          }
        : { HeaderComponent: request.customHeaderComponent }),
      ...(purchase && {
        [BottomSheetSlotPosition[purchase.position]]: (
          <PurchaseSheetBody
            subscriptionType={isPlanOffered ? request.subscriptionType : undefined}
            onChangeItem={(product) => {
              chosen = product;
            }}
            onPressSubscription={request.onPressSubscription}
          />
        ),
      }),
    });
  };

  return { openPurchaseBottomSheet };
}
