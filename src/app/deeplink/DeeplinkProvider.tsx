import { createContext, useContext, useState } from 'react';
import type { PropsWithChildren } from 'react';

import { openingLink } from '@/platform/opening-link';

import { toInitialRoute } from './linkRules';

type Deeplink = {
  /** The link that opened the app, until somebody takes it over. */
  initialDeeplinkUrl?: string;
  consumeInitialDeeplink: () => void;
};

const DeeplinkContext = createContext<Deeplink>({ consumeInitialDeeplink: () => undefined });

export const useDeeplink = () => useContext(DeeplinkContext);

export function DeeplinkProvider({ children }: PropsWithChildren) {
  const [initialDeeplinkUrl, setInitialDeeplinkUrl] = useState(() => toInitialRoute(openingLink));
  const consumeInitialDeeplink = () => setInitialDeeplinkUrl(undefined);
  return (
    <DeeplinkContext.Provider value={{ initialDeeplinkUrl, consumeInitialDeeplink }}>
      {children}
    </DeeplinkContext.Provider>
  );
}
