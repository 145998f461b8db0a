/** The app's own web pages, below the address of its web front end. */
export const WEB_PAGE_PATHS = {
  liveness: '/mirvo/liveness',
  livenessOnBoarding: '/mirvo/liveness/on-boarding',
  livenessSucceed: '/mirvo/liveness/succeed',
  livenessFailed: '/mirvo/liveness/failed',
  selfLiveness: '/mirvo/self-liveness',
  selfLivenessOnBoarding: '/mirvo/self-liveness/on-boarding',
  selfLivenessSucceed: '/mirvo/self-liveness/succeed',
  selfLivenessFailed: '/mirvo/self-liveness/failed',
  personalityQnaTestResult: '/mirvo/qna-test/personality/personality-result',
} as const;
