import { noteStandInCall } from '../standInCalls';
import type { Crashlytics } from './types';

/** The service is for phones: here nothing is collected, and a crash is a page that starts anew. */
export const crashlytics: Crashlytics = {
  isCollectionEnabled: () => false,
  recordError: (error, name) => noteStandInCall('crashlytics', 'recordError', String(error), name),
  log: (line) => noteStandInCall('crashlytics', 'log', line),
  setAttributes: async (attributes) => noteStandInCall('crashlytics', 'setAttributes', attributes),
  crash: () => window.location.reload(),
};
