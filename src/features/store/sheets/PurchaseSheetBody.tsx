import { useSession } from '@/core/session';
import { FailedQueryView } from '@/ui/components/QueryView';

import type { ConsumableProduct } from '../core/types';
import { usePurchaseContext } from '../core/PurchaseProvider';
import { PackTiles } from './PackTiles';
import { SubscriptionActionButton } from './SubscriptionActionButton';

type PurchaseSheetBodyProps = {
  /** Given when a plan makes the action free; it is offered beside the packs to whom it can be sold. */
  subscriptionType?: 'send_like' | 'unlock_profile';
  onChangeItem: (product: ConsumableProduct) => void;
  onPressSubscription?: () => void;
};

/** What the purchase sheet sells. */
export function PurchaseSheetBody({
  subscriptionType,
  onChangeItem,
  onPressSubscription,
}: PurchaseSheetBodyProps) {
  const { isSubscriptionAvailable } = useSession();
  const { consumable, subscription } = usePurchaseContext();
  const { query, bottomSheetProducts, promotion } = consumable;
  const isPlanOffered = isSubscriptionAvailable && !subscription.isSubscribed;
  if (query.isLoadingError) return <FailedQueryView query={query} />;
  return (
    <>
      <PackTiles
        products={bottomSheetProducts}
        itemExtraAmountColor={promotion?.itemExtraAmountColor}
        onChangeItem={onChangeItem}
      />
      {isPlanOffered && subscriptionType !== undefined && (
        <SubscriptionActionButton
          subscriptionType={subscriptionType}
          onPress={onPressSubscription}
        />
      )}
    </>
  );
}
