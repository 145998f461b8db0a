import { createContext } from 'react';

/** Looks up again what the user has allowed. */
export const PhotoAccessContext = createContext<() => Promise<unknown>>(async () => undefined);
