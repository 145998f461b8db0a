import { createQueryKey, useDataSource } from '@/core/api';
import type { ApiBody } from '@/core/api/records/common';
import type { TransactionHistories } from '@/core/api/records/store';
import { useInfiniteList } from '@/ui/hooks/useInfiniteList';

type Page = ApiBody<TransactionHistories>;

const PAGE_SIZE = 20;

const extractItems = (pages: Page[]) => pages.flatMap(({ data }) => data.transactionHistories);

/** Every change of the biscuit balance, the latest first. */
export function useStoreTransactionHistories() {
  const { apiClient } = useDataSource();
  const { items, rawData, query } = useInfiniteList<
    Page,
    TransactionHistories['transactionHistories'][number],
    number
  >({
    queryKey: createQueryKey('StoreTransactionHistory'),
    queryFn: (previousId) => apiClient.store.getStoreTransactionHistories({ previousId }),
    getNextPageParam: ({ data: { transactionHistories } }) =>
      transactionHistories.length < PAGE_SIZE ? undefined : transactionHistories.at(-1)?.id,
    extractItems,
    enabled: true,
  });
  return {
    transactionHistories: items,
    totalExpiringBalance: rawData?.pages[0]?.data.expiringBalance ?? 0,
    query,
  };
}
