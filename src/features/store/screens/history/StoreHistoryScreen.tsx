import { useTranslation } from 'react-i18next';

import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';
import { Stack } from '@/ui/components/Stack';

import { useStoreBalances } from '../../core/useStoreBalances';
import { StoreHistoryHeader } from './StoreHistoryHeader';
import { StoreHistoryList } from './StoreHistoryList';
import { useScrollDivider } from './useScrollDivider';
import { useStoreTransactionHistories } from './useStoreTransactionHistories';

/** Where the user's biscuits came from and went. */
export function StoreHistoryScreen() {
  const { t } = useTranslation();
  const { totalPoint } = useStoreBalances({ enabled: true });
  const { totalExpiringBalance, handleFetchNextPage, ...histories } = useStoreTransactionHistories({
    enabled: true,
  });
  const { dividerStyle, onScroll } = useScrollDivider();
  return (
    <Stack.View title={t('비스킷 이용 내역.t')}>
      <StoreHistoryHeader
        totalPoint={totalPoint}
        totalExpiringBalance={totalExpiringBalance}
        dividerStyle={dividerStyle}
        onPressExpiringHistory={() => safeRouter.navigate(ScreenName.ExpiringHistoryScreen)}
      />
      <StoreHistoryList
        transactionHistories={histories.transactionHistories}
        hasNextPage={histories.hasNextPage}
        isFetchingNextPage={histories.isFetchingNextPage}
        isLoading={histories.isLoading}
        isError={histories.isError}
        onEndReached={handleFetchNextPage}
        onScroll={onScroll}
      />
    </Stack.View>
  );
}
