import type { DeviceVibration } from './types';

let repetition: ReturnType<typeof setInterval> | undefined;

const play = (durations: number[]) => {
  if ('vibrate' in navigator) navigator.vibrate(durations);
};

function stopRepeating() {
  clearInterval(repetition);
  repetition = undefined;
}

/** Browsers begin a list with a vibration and know no repetition. */
export const deviceVibration: DeviceVibration = {
  vibrate(pattern, repeat) {
    stopRepeating();
    const durations = typeof pattern === 'number' ? [pattern] : [0, ...pattern];
    const total = durations.reduce((sum, duration) => sum + duration, 0);
    play(durations);
    if (repeat && total > 0) repetition = setInterval(() => play(durations), total);
  },
  cancel() {
    stopRepeating();
    play([0]);
  },
};

export type { VibrationPattern } from './types';
