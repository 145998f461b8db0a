import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';

import { safeRouter } from '@/core/navigation/safeRouter';
import { StatusView } from '@/ui/components/StatusView';
import { useWhenInFront } from '@/ui/hooks/useWhenInFront';
import { useTagNotification } from '@/ui/overlays';

import { useChatRoom } from './state/useChatRoom';

const DELAY_MS = 300;

/** Leaves a room that can't be loaded, and says so. Whom a link has led here can only try again. */
export function ChatRoomError() {
  const { t } = useTranslation();
  const { open } = useTagNotification();
  const { refetchConnection } = useChatRoom();
  const whenInFront = useWhenInFront();
  const [canLeave] = useState(safeRouter.canGoBack);

  const leave = useEffectEvent(() =>
    whenInFront(() => {
      open({ type: 'negative', message: t('대화방 로드 중 오류가 발생하였습니다..t') });
      safeRouter.back();
    }),
  );
  useEffect(() => {
    if (!canLeave) return undefined;
    const timer = setTimeout(() => leave(), DELAY_MS);
    return () => clearTimeout(timer);
  }, [canLeave]);

  return canLeave ? null : <StatusView.NetworkError onRetry={() => void refetchConnection()} />;
}
