import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';

import { createQueryKey, getErrorType, useDataSource } from '@/core/api';

const isNotFoundError = (error: unknown) => getErrorType(error) === 'not_found_error';

/** While it asks again, a query without data forgets its error; the room must not change meanwhile. */
function useSettledError(error: Error | null, isFetching: boolean) {
  const [settled, setSettled] = useState(error);
  if (!isFetching && error !== settled) setSettled(error);
  return isFetching ? settled : error;
}

/** What the app's server knows of the two people in a chat. */
export function useChatRoomConnection(channelUrl: string) {
  const { apiClient } = useDataSource();

  const query = useQuery({
    queryKey: createQueryKey('ChatConnection', channelUrl),
    queryFn: async () => (await apiClient.connection.getConnection(channelUrl)).data,
    enabled: channelUrl !== '',
    retry: (failures, failure) => !isNotFoundError(failure) && failures < 1,
  });
  const error = useSettledError(query.error, query.isFetching);

  const refetchConnection = async () => {
    await query.refetch();
  };

  return {
    connection: query.data,
    isRefetching: query.isFetching && query.isFetched,
    refetchConnection,
    error,
    isNotFound: isNotFoundError(error),
  };
}
