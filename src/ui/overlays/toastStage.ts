import { createListeners } from '@/platform/createListeners';

import { ANIMATION_DURATION, HOLD_DURATION } from './toastTimes';

export type TagNotificationType = 'accent' | 'positive' | 'negative' | 'warn';

export type TagNotificationOption = { type: TagNotificationType; message: string };

/** A toast on its way: sliding or standing down, or sliding up again. */
export type StagedToast = { id: number; option: TagNotificationOption; isDown: boolean };

/**
 * The course of one toast after another. Timers drive it, not the end of an animation: a phone that is
 * set to show less motion ends animations at once, and the toast would be gone before it is read.
 */
export function createToastStage(onClose: () => void) {
  let staged: StagedToast | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let isInterrupted = false;
  let count = 0;
  const listeners = createListeners();

  const stage = (next: StagedToast | undefined) => {
    staged = next;
    listeners.tell();
  };

  const leave = () => {
    if (staged) stage({ ...staged, isDown: false });
    timer = setTimeout(() => {
      stage(undefined);
      onClose();
    }, ANIMATION_DURATION);
  };

  return {
    open(option: TagNotificationOption) {
      if (staged) return;
      isInterrupted = false;
      stage({ id: ++count, option, isDown: true });
      timer = setTimeout(leave, ANIMATION_DURATION + HOLD_DURATION);
    },
    /** Sends the toast up from where it stands. */
    close() {
      if (!staged || isInterrupted) return;
      isInterrupted = true;
      clearTimeout(timer);
      leave();
    },
    stop() {
      clearTimeout(timer);
      staged = undefined;
    },
    current: () => staged,
    subscribe: listeners.add,
  };
}

export type ToastStage = ReturnType<typeof createToastStage>;
