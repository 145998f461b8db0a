import { useAtom } from 'jotai';
import { useEffect, useEffectEvent } from 'react';

import { singularAtoms } from '@/core/analytics';
import { isRoute } from '@/core/navigation/isRoute';
import { useSession } from '@/core/session';

import { toRoutePath } from './linkRules';
import { useOpenLink } from './useOpenLink';

const gateDelayMs = 200;

/** Opens the link that attribution has resolved, once the app knows where its user belongs. */
export function useSingularDeeplink() {
  const [link, setLink] = useAtom(singularAtoms.deeplink);
  const { userState } = useSession();
  const openLink = useEffectEvent(useOpenLink());

  useEffect(() => {
    if (!link || !userState) return undefined;
    const timer = setTimeout(() => {
      // Anybody can write what such a link resolves to.
      if (isRoute(toRoutePath(link))) openLink(link);
      setLink(undefined);
    }, gateDelayMs);
    return () => clearTimeout(timer);
  }, [link, setLink, userState]);
}
