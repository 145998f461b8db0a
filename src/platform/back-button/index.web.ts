import { addBackHandler, askBackHandlers, isBehindWindow } from './backPress';
import type { WatchBackButton } from './types';

function handleKey(event: KeyboardEvent) {
  // While Korean or Japanese is being composed, Escape belongs to the input method.
  if (event.key !== 'Escape' || event.isComposing || isBehindWindow()) return;
  if (!askBackHandlers()) return;
  event.preventDefault();
  event.stopPropagation();
}

// Caught on its way down, since text fields keep their keys to themselves.
document.addEventListener('keydown', handleKey, true);

/**
 * Escape and the browser's own back button do in the browser what the back button does on Android
 * phones.
 */
export const watchBackButton: WatchBackButton = addBackHandler;
