import { Slot, useRootNavigationState } from 'expo-router';

/** Routes that leave at once need a navigation state that they can leave. */
export function DeeplinkLayout() {
  const rootState = useRootNavigationState() as { key?: string } | undefined;
  return rootState?.key ? <Slot /> : null;
}
