import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { translate } from '@/core/i18n';
import { useSession } from '@/core/session';
import { FailedQueryView, LoadingQueryView } from '@/ui/components/QueryView';

import { buildSubscriptionBottomSheetOption } from '../core/buildSubscriptionBottomSheetOption';
import { usePurchaseContext, type PurchaseContext } from '../core/PurchaseProvider';
import type { SubscriptionProduct } from '../core/types';
import { SubscriptionProductList } from './SubscriptionProductList';

type PlanSheetBodyProps = {
  type: string;
  /** As it was when the sheet was asked for: the offer doesn't change with the purchase made in it. */
  subscription: PurchaseContext['subscription'];
  onChangeItem: (product: SubscriptionProduct) => void;
};

/** What the subscription sheet sells. Plans that were missing at its opening are fetched, and show when they come. */
export function PlanSheetBody({ type, subscription: atOpening, onChangeItem }: PlanSheetBodyProps) {
  const { isSubscriptionAvailable } = useSession();
  const present = usePurchaseContext().subscription;
  const subscription = atOpening.products.length > 0 ? atOpening : present;
  const { plansQuery } = subscription;
  const { refetch } = plansQuery;
  const arePlansMissing = isSubscriptionAvailable && subscription.products.length === 0;
  // An earlier failure isn't told while the sheet's own try is under way.
  const [hasTried, setHasTried] = useState(false);
  useEffect(() => {
    if (arePlansMissing) void refetch().then(() => setHasTried(true));
  }, [arePlansMissing, refetch]);

  if (arePlansMissing && (plansQuery.isPending || plansQuery.isLoadingError)) {
    const hasFailed = hasTried && plansQuery.isLoadingError;
    return (
      <View style={styles.status}>
        {hasFailed ? <FailedQueryView query={plansQuery} /> : <LoadingQueryView />}
      </View>
    );
  }
  const option = buildSubscriptionBottomSheetOption({ type, subscription, t: translate });
  return (
    <SubscriptionProductList
      cardType={option.cardType}
      products={option.products}
      selectedProductId={option.selectedProductId}
      renewsAt={option.renewsAt}
      onChangeItem={onChangeItem}
    />
  );
}

const styles = StyleSheet.create({ status: { minHeight: 240, paddingBottom: 20 } });
