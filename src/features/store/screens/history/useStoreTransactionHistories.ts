import { createQueryKey, useDataSource } from '@/core/api';
import type { ApiBody } from '@/core/api/records/common';
import type { TransactionHistories } from '@/core/api/records/store';
import { useInfiniteList } from '@/ui/hooks/useInfiniteList';

type Page = ApiBody<TransactionHistories>;

const PAGE_SIZE = 20;

const extractItems = (pages: Page[]) => pages.flatMap(({ data }) => data.transactionHistories);

/** Every change of the biscuit balance, the latest first. */
export function useStoreTransactionHistories(
  { enabled }: { enabled: boolean } = { enabled: false },
) {
  const { apiClient } = useDataSource();
  const { items, rawData, ...list } = useInfiniteList<
    Page,
    TransactionHistories['transactionHistories'][number],
    number
  >({
    queryKey: createQueryKey('StoreTransactionHistory'),
    queryFn: (previousId) => apiClient.store.getStoreTransactionHistories({ previousId }),
    getNextPageParam: ({ data: { transactionHistories } }) =>
      transactionHistories.length < PAGE_SIZE ? undefined : transactionHistories.at(-1)?.id,
    extractItems,
    enabled,
  });
  return {
    transactionHistories: items,
    totalExpiringBalance: rawData?.pages[0]?.data.expiringBalance ?? 0,
    isLoading: list.isLoading,
    isError: list.isError,
    isFetchingNextPage: list.isFetchingNextPage,
    hasNextPage: list.hasNextPage,
    handleRefetch: list.handleRefetch,
    handleFetchNextPage: list.handleFetchNextPage,
  };
}
