import { createContext, useContext, useEffect, useEffectEvent } from 'react';

import { createListeners, type Listeners } from '@/platform/createListeners';

/** Whoever wants to know that a touch begins within the sheet. */
export const SheetTouchContext = createContext<Listeners>(createListeners());

/** Tells of each touch within the sheet around, which still reaches what it was meant for. */
export function useTouchInSheet(isListening: boolean, onTouch: () => void) {
  const listeners = useContext(SheetTouchContext);
  const handleTouch = useEffectEvent(onTouch);
  useEffect(() => {
    if (!isListening) return undefined;
    return listeners.add(() => handleTouch());
  }, [isListening, listeners]);
}
