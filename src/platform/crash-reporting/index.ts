import type { CrashReporter } from './types';

type Bugsnag = typeof import('@bugsnag/expo').default;

let bugsnag: Bugsnag | undefined;

/** Breadcrumbs of requests and of the console could carry phone numbers, so they aren't kept. */
const breadcrumbs = ['error', 'manual', 'navigation', 'process', 'state', 'user'] as const;

const secretNames = [/token/i, /authorization/i, /phone/i, /password/i];

export const crashReporter: CrashReporter = {
  start({ apiKey, releaseStage, codeBundleId, metadata, isReportable }) {
    if (!apiKey) return;
    // The package reaches for native parts as soon as it is read, and has to be up before any screen.
    // eslint-disable-next-line @typescript-eslint/no-require-imports
    const loaded = (require('@bugsnag/expo') as { default: Bugsnag }).default;
    try {
      loaded.start({
        apiKey,
        releaseStage,
        codeBundleId,
        metadata,
        enabledBreadcrumbTypes: [...breadcrumbs],
        redactedKeys: secretNames,
        onError: (event) => isReportable(event.originalError),
      });
      bugsnag = loaded;
    } catch {
      // It reads the phone's secure store, which fails while the phone is locked. The app runs without it.
    }
  },

  isStarted: () => bugsnag?.isStarted() ?? false,

  setUser(id, email, name) {
    bugsnag?.setUser(id, email, name);
  },

  notify(error, section, values) {
    bugsnag?.notify(error as Error, (event) => {
      if (section && values) event.addMetadata(section, values);
    });
  },
};
