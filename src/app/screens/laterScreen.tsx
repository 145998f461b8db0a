import { createElement, type ComponentType } from 'react';

import { StatusView } from '@/ui/components/StatusView';

import { lateScreens } from './lateScreens';
import { LoadingScreen } from './LoadingScreen';

type Screens = typeof import('./laterScreens');

/** A screen that browsers load apart from the first page. */
export const laterScreen = (pick: (from: Screens) => ComponentType): ComponentType =>
  function LaterScreen() {
    const { part: screens, error, retry } = lateScreens.usePart();
    if (screens) return createElement(pick(screens));
    return error ? <StatusView.NetworkError onRetry={retry} /> : <LoadingScreen />;
  };
