import {
  useEffect,
  useEffectEvent,
  useState,
  type ComponentType,
  type PropsWithChildren,
} from 'react';

import { createLatePart } from '@/core/latePart';
import { useSession } from '@/core/session';

import type { PurchaseContext } from './types';
import { PurchaseReactContext, storeWithoutConnection } from './usePurchaseContext';

export type StoreConnectionProps = { onChange: (context: PurchaseContext) => void };

export const lateStoreConnection = createLatePart<ComponentType<StoreConnectionProps>>('store');

/** The store has no screen on which the user could ask for its code again. */
const RETRY_DELAY_MS = 5000;

/** Gives the whole app the store. What is inside shows at once: a store without wares is a store too. */
export function PurchaseProvider({ children }: PropsWithChildren) {
  const { hasSigninUserSession } = useSession();
  const { part: StoreConnection, error, retry } = lateStoreConnection.usePart(hasSigninUserSession);
  const loadAgain = useEffectEvent(retry);
  useEffect(() => {
    if (!error) return undefined;
    const timer = setTimeout(() => loadAgain(), RETRY_DELAY_MS);
    return () => clearTimeout(timer);
  }, [error]);
  const [context, setContext] = useState(storeWithoutConnection);

  return (
    <PurchaseReactContext value={context}>
      {children}
      {StoreConnection && <StoreConnection onChange={setContext} />}
    </PurchaseReactContext>
  );
}
