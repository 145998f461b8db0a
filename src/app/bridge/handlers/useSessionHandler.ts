import { logSessionEvent } from '@/core/analytics/logSessionEvent';
import { useConfig } from '@/core/config/useConfig';
import { useMessageRepository } from '@/core/messages/useMessageRepository';
import { useAuthGatewayQuery, useMyProfile, useSession } from '@/core/session';

import type { BridgeHandlers } from '../types';

export function useSessionHandler() {
  const { customHeader } = useConfig();
  const session = useSession();
  const { refetchAuthGateway } = useAuthGatewayQuery();
  const { refetch: refetchMyProfile } = useMyProfile();
  const { refetch: refetchMessage } = useMessageRepository({ enabled: false });
  const { accessToken, refreshToken } = session;

  return {
    SESSION_GET_CUSTOM_HEADER: () => customHeader,
    SESSION_GET_TOKEN: () => ({ accessToken, refreshToken }),
    SESSION_GET_SESSION: () => {
      const { userState, reviewState, userId, profileId, gender, age } = session;
      return { accessToken, refreshToken, userState, reviewState, userId, profileId, gender, age };
    },
    SESSION_STORE_SESSION: ({ data }) => {
      void session.storeSession(data);
    },
    SESSION_REVOKE_SESSION: ({ isDeleteAccount }) =>
      session.revokeSession({ isDeleteAccount: isDeleteAccount === true }),
    SESSION_ROTATE_REFRESH_TOKEN: () => {
      session.changeState('refreshing');
      logSessionEvent('refresh_token_trigger', { context: 'web-bridge' });
    },
    SESSION_REFRESH_SESSION: async ({ data }) => {
      if (data.invalidateMessage) void refetchMessage();
      await refetchAuthGateway();
      await refetchMyProfile();
    },
  } satisfies Partial<BridgeHandlers>;
}
