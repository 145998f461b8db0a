import type { UpdateInfo } from './types';

/** A page is always as new as its server: nothing updates it over the air. */
export const updateInfo: UpdateInfo = {};
