import { haptics } from '@/platform/haptics';
import { deviceVibration, type VibrationPattern } from '@/platform/vibration';

const feedbacks = {
  default: () => haptics.tick(),
  impactLight: () => haptics.impact('light'),
  impactMedium: () => haptics.impact('medium'),
  impactHeavy: () => haptics.impact('heavy'),
  notificationSuccess: () => haptics.notify('success'),
  notificationWarning: () => haptics.notify('warning'),
  notificationError: () => haptics.notify('error'),
};

type HapticKind = keyof typeof feedbacks;

const isKind = (kind: string): kind is HapticKind => Object.hasOwn(feedbacks, kind);

/** Web pages ask for kinds too, so any text may come: an unknown one gives the shortest feedback. */
export function haptic(kind: string = 'default'): void {
  // A device without haptics loses nothing but the feedback.
  feedbacks[isKind(kind) ? kind : 'default']().catch(() => undefined);
}

export const vibration = {
  /** Plays the pattern once, or until `cancel` when `repeat` is set. */
  vibrate: (pattern: VibrationPattern, repeat = false): void =>
    deviceVibration.vibrate(pattern, repeat),
  cancel: (): void => deviceVibration.cancel(),
};
