import { WEB_PAGE_PATHS } from '@/core/navigation/webPagePaths';
import { useFocusedBackHandler } from '@/ui/hooks/useFocusedBackHandler';

import { LivenessFailedPage } from './LivenessFailedPage';
import { LivenessWebPage } from './LivenessWebPage';

/** The check that the server demands of a suspended user. */
export const LivenessOnboardingScreen = () => (
  <LivenessWebPage path={WEB_PAGE_PATHS.livenessOnBoarding} hasCamera />
);
export const LivenessScreen = () => (
  <LivenessWebPage path={WEB_PAGE_PATHS.liveness} hasCamera isBlack />
);
export const LivenessFailedScreen = () => (
  <LivenessFailedPage path={WEB_PAGE_PATHS.livenessFailed} />
);

const stay = () => true;

/** The user is no longer suspended: the page leads on, and nothing leads back. */
export function LivenessSucceedScreen() {
  useFocusedBackHandler(stay);
  return <LivenessWebPage path={WEB_PAGE_PATHS.livenessSucceed} />;
}

/** The same check for users who want the verified badge. */
export const SelfLivenessOnboardingScreen = () => (
  <LivenessWebPage path={WEB_PAGE_PATHS.selfLivenessOnBoarding} hasCamera />
);
export const SelfLivenessScreen = () => (
  <LivenessWebPage path={WEB_PAGE_PATHS.selfLiveness} hasCamera isBlack />
);
export const SelfLivenessSucceedScreen = () => (
  <LivenessWebPage path={WEB_PAGE_PATHS.selfLivenessSucceed} />
);
export const SelfLivenessFailedScreen = () => (
  <LivenessFailedPage path={WEB_PAGE_PATHS.selfLivenessFailed} />
);
