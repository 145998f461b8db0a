import { useTranslation } from 'react-i18next';

import { Stack } from '@/ui/components/Stack';

import { StoreExpiringHistoryHeader } from './StoreExpiringHistoryHeader';
import { StoreExpiringHistoryList } from './StoreExpiringHistoryList';
import { useScrollDivider } from './useScrollDivider';
import { useStoreExpiringBalances } from './useStoreExpiringBalances';

/** Which of the user's biscuits go next, and when. */
export function StoreExpiringHistoryScreen() {
  const { t } = useTranslation();
  const { expiringBalanceList, totalExpiringBalance, isLoading, isError } =
    useStoreExpiringBalances({ enabled: true });
  const { dividerStyle, onScroll } = useScrollDivider();
  return (
    <Stack.View title={t('소멸 예정 비스킷.t')}>
      <StoreExpiringHistoryHeader
        totalExpiringBalance={totalExpiringBalance}
        dividerStyle={dividerStyle}
      />
      <StoreExpiringHistoryList
        data={expiringBalanceList}
        isLoading={isLoading}
        isError={isError}
        onScroll={onScroll}
      />
    </Stack.View>
  );
}
