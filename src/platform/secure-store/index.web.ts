import type { SecureStore } from './types';

/** Browsers have no keychain: the texts stay in this origin's storage, apart from the app's other entries. */
const prefix = 'mirvo-secure.';

/** A window that the browser has put to sleep in the middle of its task must not hold up the others. */
const longestWaitMs = 10_000;

/** Until other windows read what the task's caller has written, browsers take a moment. */
const writingMs = 100;

const runAlone = <Result>(task: () => Promise<Result>) =>
  new Promise<Result>((resolve) => {
    let running: Promise<Result> | undefined;
    const run = () => {
      running ??= task();
      resolve(running);
      return running;
    };
    // Browsers have locks on secure pages only.
    if (!('locks' in navigator)) return void run();
    const signal = AbortSignal.timeout(longestWaitMs);
    const runAndWrite = () => run().finally(() => new Promise((end) => setTimeout(end, writingMs)));
    navigator.locks.request(prefix, { signal }, runAndWrite).catch(() => void run());
  });

export const secureStore: SecureStore = {
  get: async (key) => localStorage.getItem(prefix + key),
  set: async (key, value) => localStorage.setItem(prefix + key, value),
  remove: async (key) => localStorage.removeItem(prefix + key),
  isShared: true,
  runAlone,
};
