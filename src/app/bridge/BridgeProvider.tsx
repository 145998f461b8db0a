import type { PropsWithChildren } from 'react';

import { createMessageHandler } from '@/core/bridge/createMessageHandler';
import { BridgeContext } from '@/ui/web-view/BridgeContext';
import type { BridgeHandlerContext } from '@/ui/web-view/BridgeContext';

import { useBottomSheetHandler } from './handlers/useBottomSheetHandler';
import { useLoggerHandler } from './handlers/useLoggerHandler';
import { useNativeInfoHandler } from './handlers/useNativeInfoHandler';
import { useNavigationHandler } from './handlers/useNavigationHandler';
import { useNetworkErrorCapturedHandler } from './handlers/useNetworkErrorCapturedHandler';
import { usePermissionHandler } from './handlers/usePermissionHandler';
import { useSessionHandler } from './handlers/useSessionHandler';
import { useStatisticsHandler } from './handlers/useStatisticsHandler';
import { useStatusBarHandler } from './handlers/useStatusBarHandler';
import { useStoreHandler } from './handlers/useStoreHandler';
import { useTagNotificationHandler } from './handlers/useTagNotificationHandler';
import { useVibrationHandler } from './handlers/useVibrationHandler';
import type { BridgeHandlers } from './types';

/** Lets the pages in the app's web views ask the app to do things for them. */
export function BridgeProvider({ children }: PropsWithChildren) {
  const handlers: BridgeHandlers = {
    ...useNavigationHandler(),
    ...useNativeInfoHandler(),
    ...useLoggerHandler(),
    ...useBottomSheetHandler(),
    ...useTagNotificationHandler(),
    ...useStatusBarHandler(),
    ...useStatisticsHandler(),
    ...useSessionHandler(),
    ...useStoreHandler(),
    ...useVibrationHandler(),
    ...usePermissionHandler(),
    ...useNetworkErrorCapturedHandler(),
  };
  const bridge = {
    createMessageHandler: (context: BridgeHandlerContext) =>
      createMessageHandler(handlers, context),
  };
  return <BridgeContext value={bridge}>{children}</BridgeContext>;
}
