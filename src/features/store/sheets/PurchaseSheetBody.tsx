import { FailedQueryView } from '@/ui/components/QueryView';

import type { ConsumableProduct } from '../core/types';
import { usePurchaseContext } from '../core/usePurchaseContext';
import { SellingSheet } from './SellingSheet';

type PurchaseSheetBodyProps = {
  /** Given when a plan is offered beside the packs. */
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
  const { query, bottomSheetProducts, promotion } = usePurchaseContext().consumable;
  if (query.isLoadingError) return <FailedQueryView query={query} />;
  return (
    <>
      <SellingSheet.PackTiles
        products={bottomSheetProducts}
        itemExtraAmountColor={promotion?.itemExtraAmountColor}
        onChangeItem={onChangeItem}
      />
      {subscriptionType !== undefined && (
        <SellingSheet.SubscriptionActionButton
          subscriptionType={subscriptionType}
          onPress={onPressSubscription}
        />
      )}
    </>
  );
}
