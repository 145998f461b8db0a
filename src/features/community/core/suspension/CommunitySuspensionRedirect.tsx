import { useEffect, type PropsWithChildren } from 'react';

import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';

import { useCommunitySuspensionState } from '../useCommunitySuspensionState';

function WayOut() {
  useEffect(() => safeRouter.dismissTo(ScreenName.CommunityMainScreen), []);
  return null;
}

/** Sends a barred member from the inner screens to the community's front, which tells the reason. */
export function CommunitySuspensionRedirect({ children }: PropsWithChildren) {
  const { suspension, isSuspensionConfirmed } = useCommunitySuspensionState();
  return suspension.isSuspended && isSuspensionConfirmed ? <WayOut /> : children;
}
