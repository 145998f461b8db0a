import { createContext, useContext, useEffect, useRef, useState } from 'react';
import type { PropsWithChildren, RefObject } from 'react';

import { openingLink } from '@/platform/opening-link';

import { toInitialRoute } from './linkRules';

type Deeplink = {
  /** The link that opened the app, until somebody takes it over. */
  initialDeeplinkUrl?: string;
  consumeInitialDeeplink: () => void;
  /** A link that found nobody signed in waits here for the sign-in. */
  linkForMemberRef: RefObject<string | undefined>;
};

const DeeplinkContext = createContext<Deeplink>({
  consumeInitialDeeplink: () => undefined,
  linkForMemberRef: { current: undefined },
});

export const useDeeplink = () => useContext(DeeplinkContext);

export function DeeplinkProvider({ children }: PropsWithChildren) {
  const [initialDeeplinkUrl, setInitialDeeplinkUrl] = useState(() =>
    toInitialRoute(openingLink.read()),
  );
  const consumeInitialDeeplink = () => setInitialDeeplinkUrl(undefined);
  const linkForMemberRef = useRef<string>(undefined);

  useEffect(() => (initialDeeplinkUrl ? undefined : openingLink.forget()), [initialDeeplinkUrl]);

  return (
    <DeeplinkContext.Provider
      value={{ initialDeeplinkUrl, consumeInitialDeeplink, linkForMemberRef }}
    >
      {children}
    </DeeplinkContext.Provider>
  );
}
