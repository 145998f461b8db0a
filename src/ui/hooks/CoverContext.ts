import { createContext } from 'react';

/** Whether a sheet lies over the caller now. */
export const CoverContext = createContext<() => boolean>(() => false);
