import { Fragment, type ComponentType, type PropsWithChildren } from 'react';

import { LoadingQueryView } from '@/ui/components/QueryView';
import { StatusView } from '@/ui/components/StatusView';

import { useCommunityUserInit } from './core';

type CommunityMembersOnlyProps = PropsWithChildren<{
  /** Stands around what shows while the user isn't a member yet. */
  Frame?: ComponentType<PropsWithChildren>;
}>;

/**
 * Makes the user a member before any of the community shows. A shared post may be the first that somebody
 * sees of it, and whoever answered there would have no name.
 */
export function CommunityMembersOnly({ Frame = Fragment, children }: CommunityMembersOnlyProps) {
  const { isInitialized, hasFailed, isRetrying, retry } = useCommunityUserInit({ enabled: true });
  if (isInitialized) return children;
  return (
    <Frame>
      {hasFailed ? (
        <StatusView.NetworkError isLoading={isRetrying} onRetry={retry} />
      ) : (
        <LoadingQueryView />
      )}
    </Frame>
  );
}
