import { useQuery } from '@tanstack/react-query';

import { createQueryKey, getErrorStatus, HttpStatus, useDataSource } from '@/core/api';
import { useAuthGatewayQuery, useSession } from '@/core/session';

import { selectMessage } from './selectMessage';

/** The server's notice to the user; all callers share it. */
export function useMessageRepository({ enabled = true } = {}) {
  const { apiClient } = useDataSource();
  const session = useSession();
  const { refetchAuthGateway } = useAuthGatewayQuery();

  const { data: message, refetch } = useQuery({
    queryKey: createQueryKey('NotificationMessage'),
    queryFn: async () => selectMessage(await apiClient.notification.getMessage(), session),
    retry: false,
    enabled,
  });

  /** A refusal for want of rights means that the user's state has changed meanwhile. */
  const consumeMessage = (id: number) => {
    apiClient.notification.putMessage(id).catch((error: unknown) => {
      if (getErrorStatus(error) === HttpStatus.UNAUTHORIZED) void refetchAuthGateway();
    });
  };

  return { message, refetch, consumeMessage };
}
