import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';

import { getErrorType } from '@/core/api';

import { connectionQueryKeys } from '../list/connectionQueryKeys';
import { useChatGlobalContext } from '../global/useChatGlobalContext';

const isNotFoundError = (error: unknown) => getErrorType(error) === 'not_found_error';

/** While it asks again, a query without data forgets its error; the room must not change meanwhile. */
function useSettledError(error: Error | null, isFetching: boolean) {
  const [settled, setSettled] = useState(error);
  if (!isFetching && error !== settled) setSettled(error);
  return isFetching ? settled : error;
}

/** What the app's server knows of the two people in a chat. */
export function useChatRoomConnection(chatServerUrl: string) {
  const { connectionApis } = useChatGlobalContext();

  const query = useQuery({
    queryKey: connectionQueryKeys.getConnection(chatServerUrl),
    queryFn: async () => (await connectionApis.getConnection({ chatServerUrl })).data,
    enabled: chatServerUrl !== '',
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
