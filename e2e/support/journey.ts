import type { AppOptions, RunningApp } from './startApp';

type Tools = {
  /** Each call gives a page with a server of its own; all of them are closed after the journey. */
  startApp: (options?: AppOptions) => Promise<RunningApp>;
  /** The same for a page of the gallery, which shows the kit's components by themselves. */
  openGallery: (path: string) => Promise<RunningApp>;
};

export type Journey = { name: string; walk: (tools: Tools) => Promise<void> };

export const journeys: Journey[] = [];

/**
 * Registers a way through the app that a user takes. It fails when `walk` does, and also when a page
 * has reported an error meanwhile.
 */
export function journey(name: string, walk: Journey['walk']): void {
  journeys.push({ name, walk });
}
