import { useTranslation } from 'react-i18next';

import { QueryView } from '@/ui/components/QueryView';
import { Stack } from '@/ui/components/Stack';

import { HistoryPlaceholder } from './HistoryPlaceholder';
import { StoreExpiringHistoryHeader } from './StoreExpiringHistoryHeader';
import { StoreExpiringHistoryList } from './StoreExpiringHistoryList';
import { useScrollDivider } from './useScrollDivider';
import { sumExpiring, useStoreExpiringBalances } from './useStoreExpiringBalances';

/** Which of the user's biscuits go next, and when. */
export function StoreExpiringHistoryScreen() {
  const { t } = useTranslation();
  const expiring = useStoreExpiringBalances();
  const { dividerStyle, onScroll } = useScrollDivider();
  const header = (total: number) => (
    <StoreExpiringHistoryHeader totalExpiringBalance={total} dividerStyle={dividerStyle} />
  );
  return (
    <Stack.View title={t('소멸 예정 비스킷.t')}>
      <QueryView
        query={expiring}
        empty={
          <>
            {header(0)}
            <HistoryPlaceholder text={t('곧 소멸되는 비스킷이 없어요.t')} />
          </>
        }
      >
        {(balances) => (
          <>
            {header(sumExpiring(balances))}
            <StoreExpiringHistoryList data={balances} onScroll={onScroll} />
          </>
        )}
      </QueryView>
    </Stack.View>
  );
}
