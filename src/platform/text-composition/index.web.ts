import type { WhenComposed } from './types';

export const whenComposed: WhenComposed = ({ nativeEvent }, then) => {
  const { isComposing, target } = nativeEvent as unknown as InputEvent;
  if (!isComposing) return false;
  target?.addEventListener('compositionend', then, { once: true });
  return true;
};
