import { createContext, useContext, useEffect, useEffectEvent } from 'react';

/** Whoever wants to know that a touch begins within the sheet. */
export const SheetTouchContext = createContext<Set<() => void>>(new Set());

/** Tells of each touch within the sheet around, which still reaches what it was meant for. */
export function useTouchInSheet(isListening: boolean, onTouch: () => void) {
  const listeners = useContext(SheetTouchContext);
  const handleTouch = useEffectEvent(onTouch);
  useEffect(() => {
    if (!isListening) return undefined;
    const listener = () => handleTouch();
    listeners.add(listener);
    return () => void listeners.delete(listener);
  }, [isListening, listeners]);
}
