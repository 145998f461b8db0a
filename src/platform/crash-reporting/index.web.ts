import { noteStandInCall } from '../standInCalls';
import type { CrashReporter, CrashReporterOptions } from './types';

let options: CrashReporterOptions | undefined;

/** The reporting service is for phones. In the browser a handled failure shows in its console. */
export const crashReporter: CrashReporter = {
  start(given) {
    options = given;
  },
  isStarted: () => options !== undefined,
  setUser: (...user) => noteStandInCall('bugsnag', 'setUser', ...user),
  notify(error, section, values) {
    if (!options?.isReportable(error)) return;
    // Not the error itself: one of a server call carries the whole call, with its headers.
    const text = String(error);
    console.warn(`[crash report] ${text}`, section, values);
    noteStandInCall('bugsnag', 'notify', text, section, values);
  },
};
