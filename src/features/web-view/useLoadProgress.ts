import { Easing, useSharedValue, withTiming } from 'react-native-reanimated';

const timing = { duration: 500, easing: Easing.inOut(Easing.ease) };

/** Follows the reports of a web view. A lower one is of the next page, and no bar runs backwards. */
export function useLoadProgress() {
  const progress = useSharedValue(0);
  const last = useSharedValue(0);

  const report = (value: number) => {
    progress.set(value < last.get() ? value : withTiming(value, timing));
    last.set(value);
  };
  return { progress, report };
}
