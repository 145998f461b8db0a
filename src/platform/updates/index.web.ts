import type { UpdateRuntime } from './types';

/** The browser loads the newest build with the page, so there is never anything newer to fetch. */
export const updateRuntime: UpdateRuntime = {
  check: async () => ({ isAvailable: false }),
  download: async () => undefined,
  reload: async () => window.location.reload(),
  onNothingNewer: () => () => undefined,
};
