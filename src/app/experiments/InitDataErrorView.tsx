import { useState } from 'react';

import { useAuthGatewayQuery, useMyProfile } from '@/core/session';
import { StatusView } from '@/ui/components/StatusView';

/** Draws nothing while a member's data loads, and offers to try again once it has failed. */
export function InitDataErrorView() {
  const { hasAuthGatewayFailed, refetchAuthGateway } = useAuthGatewayQuery();
  const { isError: hasProfileFailed, refetch: refetchProfile } = useMyProfile();
  const [isRetrying, setIsRetrying] = useState(false);

  if (!hasAuthGatewayFailed && !hasProfileFailed && !isRetrying) return null;

  const retry = async () => {
    setIsRetrying(true);
    // Query results tell of a failure; these promises don't reject.
    await Promise.all([
      hasAuthGatewayFailed && refetchAuthGateway(),
      hasProfileFailed && refetchProfile(),
    ]);
    setIsRetrying(false);
  };
  return <StatusView.NetworkError isLoading={isRetrying} onRetry={() => void retry()} />;
}
