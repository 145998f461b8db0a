import { useEffect, useState } from 'react';
import type { PropsWithChildren } from 'react';

import { envConfig } from '@/core/config/envConfig';
import { StatsigContext } from '@/core/experiments/useStatsig';
import { useCountry } from '@/core/market';
import { useSession } from '@/core/session';
import type { InitData } from '@/core/session';
import { startExperiments } from '@/platform/experiments';
import type { ExperimentClient } from '@/platform/experiments';

import { toExperimentUser } from './experimentUser';
import { InitDataStatusView } from './InitDataStatusView';

const tier = envConfig.BUILD_ENV === 'prod' ? 'production' : 'development';

/** Holds a member's app back until it knows who they are and which experiments they are in. */
export function StatsigProvider({ children }: PropsWithChildren) {
  const { hasSigninUserSession, initData } = useSession();
  if (!hasSigninUserSession) return <GuestApp>{children}</GuestApp>;
  if (!initData) return <InitDataStatusView />;
  return <MemberExperiments initData={initData}>{children}</MemberExperiments>;
}

/**
 * Shows a guest's app a moment late: a stack that takes the place of another at once is handed its
 * screens, and those of the user who has just left would open once more, with nobody signed in.
 */
function GuestApp({ children }: PropsWithChildren) {
  const [isLastStackGone, setIsLastStackGone] = useState(false);
  useEffect(() => {
    const turn = setTimeout(() => setIsLastStackGone(true));
    return () => clearTimeout(turn);
  }, []);
  return isLastStackGone && children;
}

function MemberExperiments({ initData, children }: PropsWithChildren<{ initData: InitData }>) {
  const { country } = useCountry();
  const [client, setClient] = useState<ExperimentClient>();
  // As text, so that only a change of what experiments see starts the client anew.
  const user = JSON.stringify(toExperimentUser(initData, country));

  useEffect(() => {
    let started: ExperimentClient | undefined;
    let isGone = false;
    const sdkKey = envConfig.STATSIG_APP_SECRET ?? '';
    const experimentUser = JSON.parse(user) as ReturnType<typeof toExperimentUser>;
    void startExperiments({ sdkKey, user: experimentUser, tier }).then((next) => {
      if (isGone) return next.stop();
      started = next;
      setClient(next);
    });
    return () => {
      isGone = true;
      started?.stop();
    };
  }, [user]);

  if (!client) return null;
  return (
    <StatsigContext.Provider value={{ getStatsigExperimentGroupName: client.getGroupName }}>
      {children}
    </StatsigContext.Provider>
  );
}
