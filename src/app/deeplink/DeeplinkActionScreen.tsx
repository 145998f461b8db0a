import { useEffect, useEffectEvent } from 'react';

import { safeRouter } from '@/core/navigation/safeRouter';
import { deviceLinking } from '@/platform/linking';
import { deviceKeyboard } from '@/platform/keyboard';
import { useParams } from '@/ui/hooks/useParams';

import { useAppReview } from './useAppReview';

/** Leaves the stack at once and does what its type names; a type it doesn't know does nothing. */
export function DeeplinkActionScreen() {
  const { type } = useParams<{ type: string }>();
  const { requestReview } = useAppReview();

  const act = useEffectEvent(() => {
    safeRouter.back();
    deviceKeyboard.dismiss();
    if (type === 'in-app-review') void requestReview();
    if (type === 'app-settings') void deviceLinking.openAppSettings();
  });

  useEffect(act, [type]);
  return null;
}
