import { deviceKeyboard } from '@/platform/keyboard';

/** Some keyboards never report that they have gone. */
const LONGEST_WAIT = 500;

/** Closes the keyboard and runs the step once it is gone, or at once when there is none. */
export function runAfterKeyboardDismiss(action: () => void): void {
  if (!deviceKeyboard.isVisible()) {
    action();
    return;
  }
  const finish = () => {
    stopWatching();
    clearTimeout(timer);
    action();
  };
  const stopWatching = deviceKeyboard.watch((isVisible) => {
    if (!isVisible) finish();
  });
  const timer = setTimeout(finish, LONGEST_WAIT);
  deviceKeyboard.dismiss();
}
