import { createElement, type ComponentType } from 'react';

import { createLatePart } from '@/core/latePart';
import { CrashView } from '@/ui/components/CrashView';
import { ErrorBoundary } from '@/ui/components/ErrorBoundary';
import { StatusView } from '@/ui/components/StatusView';

import { LoadingScreen } from './LoadingScreen';

type Screens = typeof import('./laterScreens');

export const lateScreens = createLatePart<Screens>('screens');

/** A screen that browsers load apart from the first page. When it fails, the rest of the app goes on. */
export const laterScreen = (pick: (from: Screens) => ComponentType): ComponentType =>
  function LaterScreen() {
    const { part: screens, error, retry } = lateScreens.usePart();
    if (screens) {
      return (
        <ErrorBoundary section="screen" fallback={(redraw) => <CrashView onRetry={redraw} />}>
          <screens.PointSaleProvider>{createElement(pick(screens))}</screens.PointSaleProvider>
        </ErrorBoundary>
      );
    }
    return error ? <StatusView.NetworkError onRetry={retry} /> : <LoadingScreen />;
  };
