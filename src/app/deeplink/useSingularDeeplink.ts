import { useAtom } from 'jotai';
import { useEffect } from 'react';

import { singularAtoms } from '@/core/analytics';
import { safeRouter } from '@/core/navigation/safeRouter';
import { useSession } from '@/core/session';

import { toRoutePath } from './linkRules';

const gateDelayMs = 200;

function navigateByDeeplink(link: string) {
  const path = toRoutePath(link);
  if (safeRouter.canDismiss()) safeRouter.dismissTo(path);
  else safeRouter.navigate(path);
}

/** Opens the link that attribution has resolved, once the app knows where its user belongs. */
export function useSingularDeeplink() {
  const [link, setLink] = useAtom(singularAtoms.deeplink);
  const { userState } = useSession();

  useEffect(() => {
    if (!link || !userState) return undefined;
    const timer = setTimeout(() => {
      navigateByDeeplink(link);
      setLink(undefined);
    }, gateDelayMs);
    return () => clearTimeout(timer);
  }, [link, setLink, userState]);
}
