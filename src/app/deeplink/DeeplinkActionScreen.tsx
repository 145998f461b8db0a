import { useEffect, useEffectEvent } from 'react';

import { safeRouter } from '@/core/navigation/safeRouter';
import { readText } from '@/core/navigation/routeParams';
import { useScreenParams } from '@/core/navigation/useParams';
import { deviceLinking } from '@/platform/linking';
import { deviceKeyboard } from '@/platform/keyboard';

import { useAppReview } from './useAppReview';

/** Leaves the stack at once and does what its type names; a type it doesn't know does nothing. */
export function DeeplinkActionScreen() {
  const { type } = useScreenParams({ type: readText });
  const { requestReview } = useAppReview();

  const act = useEffectEvent((action?: string) => {
    safeRouter.back();
    deviceKeyboard.dismiss();
    if (action === 'in-app-review') void requestReview();
    if (action === 'app-settings') void deviceLinking.openAppSettings();
  });

  useEffect(() => act(type), [type]);
  return null;
}
