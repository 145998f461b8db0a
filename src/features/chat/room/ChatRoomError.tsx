import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';

import { safeRouter } from '@/core/navigation/safeRouter';
import { useTagNotification } from '@/ui/overlays';

const DELAY_MS = 300;

/** Leaves a room that can't be loaded, and says so. */
export function ChatRoomError() {
  const { t } = useTranslation();
  const { open } = useTagNotification();

  const leave = useEffectEvent(() => {
    open({ type: 'negative', message: t('대화방 로드 중 오류가 발생하였습니다..t') });
    safeRouter.back();
  });
  useEffect(() => {
    const timer = setTimeout(() => leave(), DELAY_MS);
    return () => clearTimeout(timer);
  }, []);

  return null;
}
