import type { ComponentType } from 'react';

import * as screens from './laterScreens';

type Pick = (from: typeof screens) => ComponentType;

/** Phones have every screen at hand from the start. */
export const laterScreen = (pick: Pick): ComponentType => pick(screens);

export const preloadLaterScreens = async () => undefined;
