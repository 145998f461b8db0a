import { atom } from 'jotai';

export const singularAtoms = {
  /** The app link behind an attribution link; emptied by whoever opens it. Outlives the session. */
  deeplink: atom<string | undefined>(undefined),
};
