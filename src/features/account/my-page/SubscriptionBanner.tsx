import { useSession } from '@/core/session';
import { sleep } from '@/core/sleep';
import type { SubscriptionSheetType } from '@/features/store/core/types';
import { usePurchaseContext } from '@/features/store/core/PurchaseProvider';
import { useSubscriptionPurchase } from '@/features/store/flows/useSubscriptionPurchase';
import { SubscriptionFullCard } from '@/features/store/sheets/cards/SubscriptionFullCard';

import { CardRow } from './CardRow';

const STATUS_DELAY_MS = 200;

/** The best plan is offered by itself. */
const getSheetType = ({ isBest }: { isBest: boolean }): SubscriptionSheetType =>
  isBest ? 'default_best_product' : 'default_products';

/** The monthly plans, for men in Japan who have none. */
export function SubscriptionBanner() {
  const { isSubscriptionAvailable } = useSession();
  const { products, isSubscribed, refetchSubscriptionStatus } = usePurchaseContext().subscription;
  const { purchaseSubscriptionWithBottomSheet } = useSubscriptionPurchase();
  if (!isSubscriptionAvailable || isSubscribed) return null;

  const subscribe = async (type: SubscriptionSheetType) => {
    try {
      await purchaseSubscriptionWithBottomSheet({
        args: { type, context: 'mypage' },
        onSuccess: () => void sleep(STATUS_DELAY_MS).then(refetchSubscriptionStatus),
      });
    } catch {
      // The user has left the sheet, or has been told already.
    }
  };

  return (
    <CardRow
      items={products.map(({ customItem }) => customItem)}
      keyOf={({ productId }) => productId}
      renderCard={(plan) => (
        <SubscriptionFullCard {...plan} onPress={() => void subscribe(getSheetType(plan))} />
      )}
    />
  );
}
