import { useAppForegroundBackground } from '@/core/navigation/useAppForegroundBackground';
import { useAuthGatewayQuery, useSession } from '@/core/session';

/** The server may have decided on a member while the app was away. */
export function useAppStateAuthRefresh() {
  const { hasSigninUserSession } = useSession();
  const { refetchAuthGateway } = useAuthGatewayQuery();
  useAppForegroundBackground({
    enabled: hasSigninUserSession,
    onForeground: () => void refetchAuthGateway(),
  });
}
