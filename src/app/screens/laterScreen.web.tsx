import { createElement, type ComponentType } from 'react';

import { createLatePart } from '@/core/latePart';
import { StatusView } from '@/ui/components/StatusView';

type Screens = typeof import('./laterScreens');

const laterScreens = createLatePart(() => import('./laterScreens'));

export const preloadLaterScreens = laterScreens.preload;

/** A screen that is loaded when it is first opened, unless it was loaded ahead. */
export const laterScreen = (pick: (from: Screens) => ComponentType): ComponentType =>
  function LaterScreen() {
    const { part: screens, hasFailed, retry } = laterScreens.usePart();
    if (screens) return createElement(pick(screens));
    return hasFailed ? <StatusView.NetworkError onRetry={retry} /> : null;
  };
