import { createToastStage, type TagNotificationOption } from './toastStage';
import { QUEUE_INTERVAL } from './toastTimes';

/** Shows one toast at a time, and cuts it short while others wait. */
export function createToastQueue() {
  let waiting: TagNotificationOption[] = [];
  let timer: ReturnType<typeof setInterval> | undefined;

  const stage = createToastStage(() => {
    const [next, ...rest] = waiting;
    waiting = rest;
    if (next) stage.open(next);
  });

  const stopTimer = () => {
    clearInterval(timer);
    timer = undefined;
  };

  const tick = () => {
    if (waiting.length > 0) stage.close();
    else stopTimer();
  };

  return {
    stage,
    open(option: TagNotificationOption) {
      if (stage.current()) waiting = [...waiting, option];
      else stage.open(option);
      timer ??= setInterval(tick, QUEUE_INTERVAL);
    },
    stop() {
      stopTimer();
      stage.stop();
    },
  };
}
