import type { NavigationProp, ParamListBase } from 'expo-router/react-navigation';
import { createContext, useContext } from 'react';

import type { MessageEvent } from '@/core/bridge/createMessageHandler';
import type { safeRouter } from '@/core/navigation/safeRouter';
import type { WebViewHandle } from '@/platform/web-view';
import type { useBottomSheet } from '@/ui/sheets';

type Navigator = Pick<NavigationProp<ParamListBase>, 'setOptions' | 'dispatch'>;

/** What the app needs of a web view to do what its page asks for. */
export type BridgeHandlerContext = {
  /** Tells the web views of one run apart. */
  id: string;
  webView: WebViewHandle;
  navigation: typeof safeRouter & Navigator;
  /** For what replaces the top screen, which a banner's may be by the time a page asks. */
  whenInFront: (leadOn: () => void) => void;
  bottomSheet: ReturnType<typeof useBottomSheet>;
};

type Bridge = {
  /** The handler answers a page's request; false means that the message was none. */
  createMessageHandler?: (
    context: BridgeHandlerContext,
  ) => (event: MessageEvent) => Promise<boolean>;
};

export const BridgeContext = createContext<Bridge>({});

export const useBridge = () => useContext(BridgeContext);
