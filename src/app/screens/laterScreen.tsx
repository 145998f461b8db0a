import { createElement, type ComponentType } from 'react';

import { createLatePart } from '@/core/latePart';
import { StatusView } from '@/ui/components/StatusView';

import { LoadingScreen } from './LoadingScreen';

type Screens = typeof import('./laterScreens');

export const lateScreens = createLatePart<Screens>('screens');

/** A screen that browsers load apart from the first page. */
export const laterScreen = (pick: (from: Screens) => ComponentType): ComponentType =>
  function LaterScreen() {
    const { part: screens, error, retry } = lateScreens.usePart();
    if (screens) return createElement(pick(screens));
    return error ? <StatusView.NetworkError onRetry={retry} /> : <LoadingScreen />;
  };
