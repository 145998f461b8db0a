import { AppState } from 'react-native';

export const getAppState = () => AppState.currentState;

/** Answers the step that ends the watching. */
export function watchAppState(listener: (state: typeof AppState.currentState) => void) {
  const subscription = AppState.addEventListener('change', listener);
  return () => subscription.remove();
}
