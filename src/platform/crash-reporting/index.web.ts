import type { CrashReporter, CrashReporterOptions } from './types';

let options: CrashReporterOptions | undefined;

/** The reporting service is for phones. In the browser a handled failure shows in its console. */
export const crashReporter: CrashReporter = {
  start(given) {
    options = given;
  },
  setUser: () => undefined,
  notify(error, section, values) {
    if (options?.isReportable(error)) console.warn('[crash report]', error, section, values);
  },
};
