import { useQueryClient } from '@tanstack/react-query';
import { useFocusEffect } from 'expo-router';
import { useCallback, useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';

import { userEvent, UserEventTarget } from '@/core/analytics';
import { createQueryKey } from '@/core/api';
import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';
import { useMyProfile } from '@/core/session';
import { NextPageFooter } from '@/ui/components/BasicFlatList';
import { QueryView } from '@/ui/components/QueryView';
import { joinLists, rowsAtHand } from '@/ui/components/queryState';
import { Stack } from '@/ui/components/Stack';

import { usePurchaseContext } from '../../core/PurchaseProvider';
import { useBiscuitBalance } from '../../core/useBiscuitBalance';
import { sumExpiring, useStoreExpiringBalances } from '../history/useStoreExpiringBalances';
import { StoreProductList } from './StoreProductList';
import { StoreProductSkeleton } from './StoreProductSkeleton';

const { AMPLITUDE, FIREBASE, BRAZE } = UserEventTarget;

/** Prices and packs may have changed while the user was elsewhere. */
function useRefreshOnFocus() {
  const queryClient = useQueryClient();
  useFocusEffect(
    useCallback(() => {
      for (const name of [
        'StoreExpiringBalances',
        'StoreConsumableItem',
        'ConsumableProductDetail',
      ] as const) {
        // What is being loaded already is new enough.
        void queryClient.invalidateQueries(
          { queryKey: createQueryKey(name) },
          { cancelRefetch: false },
        );
      }
    }, [queryClient]),
  );
}

/** Where biscuits are bought. */
export function StoreScreen() {
  const { t } = useTranslation();
  const { isProcessing, consumable, buyPack } = usePurchaseContext();
  const balance = useBiscuitBalance();
  const expiring = useStoreExpiringBalances();
  const { data: myProfile } = useMyProfile({ enabled: true });
  const [selectedItem, setSelectedItem] = useState(() =>
    consumable.products.find(({ customItem }) => customItem.isBest),
  );
  useRefreshOnFocus();
  useEffect(() => userEvent.log('enter_store_page', {}, [AMPLITUDE, FIREBASE, BRAZE]), []);
  const hasAnything = consumable.query.data !== undefined || balance.data !== undefined;

  return (
    <Stack.View title={t('스토어.t')}>
      <QueryView
        query={hasAnything ? rowsAtHand : joinLists([consumable.query, balance], false)}
        skeleton={<StoreProductSkeleton />}
      >
        {() => (
          <StoreProductList
            products={consumable.products}
            banner={consumable.banner}
            promotion={consumable.promotion}
            totalPoint={balance.data}
            totalExpiringBalance={sumExpiring(expiring.data ?? [])}
            balanceNote={<NextPageFooter query={joinLists([balance], true)} />}
            emptyComponent={
              consumable.query.isPending ? (
                <StoreProductSkeleton />
              ) : (
                <NextPageFooter query={joinLists([consumable.query], true)} />
              )
            }
            selectedItem={selectedItem}
            isWaitingForStoreResponse={isProcessing}
            isMan={myProfile?.data.profile.gender === 'M'}
            showEarningPointSection={myProfile?.data.policy?.isEarningPointRating}
            onPressStoreItem={(pack) => {
              setSelectedItem(pack);
              void buyPack(pack, { source: 'store' });
            }}
            onPressStoreHistory={() => safeRouter.navigate(ScreenName.StoreHistoryScreen)}
          />
        )}
      </QueryView>
    </Stack.View>
  );
}
