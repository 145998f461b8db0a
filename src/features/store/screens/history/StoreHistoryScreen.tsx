import { useTranslation } from 'react-i18next';

import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';
import { NextPageFooter } from '@/ui/components/BasicFlatList';
import { joinLists } from '@/ui/components/queryState';
import { Stack } from '@/ui/components/Stack';

import { useBiscuitBalance } from '../../core/useBiscuitBalance';
import { StoreHistoryHeader } from './StoreHistoryHeader';
import { StoreHistoryList } from './StoreHistoryList';
import { useScrollDivider } from './useScrollDivider';
import { useStoreTransactionHistories } from './useStoreTransactionHistories';

/** Where the user's biscuits came from and went. */
export function StoreHistoryScreen() {
  const { t } = useTranslation();
  const balance = useBiscuitBalance();
  const { totalExpiringBalance, ...histories } = useStoreTransactionHistories();
  const { dividerStyle, onScroll } = useScrollDivider();
  return (
    <Stack.View title={t('비스킷 이용 내역.t')}>
      {/* A list that has failed offers another try for both. */}
      {!histories.query.isLoadingError && <NextPageFooter query={joinLists([balance], true)} />}
      <StoreHistoryHeader
        totalPoint={balance.data}
        totalExpiringBalance={totalExpiringBalance}
        dividerStyle={dividerStyle}
        onPressExpiringHistory={() => safeRouter.navigate(ScreenName.ExpiringHistoryScreen)}
      />
      <StoreHistoryList {...histories} onScroll={onScroll} />
    </Stack.View>
  );
}
