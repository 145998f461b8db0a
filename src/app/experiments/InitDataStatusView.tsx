import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useState } from 'react';

import { LoadingScreen } from '@/app/screens/LoadingScreen';
import { SessionNetworkErrorView } from '@/app/session/SessionNetworkErrorView';
import { createQueryKey } from '@/core/api';
import { raceTimeout } from '@/core/raceTimeout';
import { useAuthGatewayQuery, useMyProfile, useSession } from '@/core/session';

/** The calls go on for minutes; nobody should have to look at a spinner for so long. */
const patienceMs = 10_000;

/** Stands in for a member's app while their data loads, and offers to try again when it doesn't come. */
export function InitDataStatusView() {
  const queryClient = useQueryClient();
  const { revokeSession } = useSession();
  const { authGatewayData, hasAuthGatewayFailed, refetchAuthGateway } = useAuthGatewayQuery();
  const { data: profile, isError: hasProfileFailed, refetch: refetchProfile } = useMyProfile();
  const [isOverdue, setIsOverdue] = useState(false);
  const [isRetrying, setIsRetrying] = useState(false);

  useEffect(() => {
    const timer = setTimeout(() => setIsOverdue(true), patienceMs);
    return () => clearTimeout(timer);
  }, []);

  const load = async () => {
    // Otherwise a call that hangs would be waited for once more.
    await queryClient.cancelQueries({ queryKey: createQueryKey('AuthGateway') });
    await queryClient.cancelQueries({ queryKey: createQueryKey('MyProfile') });
    await Promise.all([authGatewayData ?? refetchAuthGateway(), profile ?? refetchProfile()]);
  };

  const retry = async () => {
    setIsRetrying(true);
    await raceTimeout(load(), patienceMs).catch(() => undefined);
    setIsRetrying(false);
  };

  const isStuck = isOverdue || hasAuthGatewayFailed || hasProfileFailed;
  if (!isStuck && !isRetrying) return <LoadingScreen />;
  return (
    <SessionNetworkErrorView
      isLoading={isRetrying}
      onRetry={() => void retry()}
      onSignOut={() => void revokeSession()}
    />
  );
}
