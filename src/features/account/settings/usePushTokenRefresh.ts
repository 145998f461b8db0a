import { useRef } from 'react';

import { useDataSource } from '@/core/api';
import { firebaseMessaging } from '@/core/push';
import { useTagNotification } from '@/ui/overlays';

const ignoredPresses = 10;

/** A hidden help for developers whose pushes don't arrive: the eleventh press gets a new push token. */
export function usePushTokenRefresh() {
  const { apiClient } = useDataSource();
  const { open } = useTagNotification();
  const presses = useRef(0);

  const refresh = async () => {
    await firebaseMessaging.deleteToken();
    const token = await firebaseMessaging.getToken();
    try {
      await apiClient.setting.putNotificationToken(token);
      open({ type: 'accent', message: '노티피케이션 토큰이 업데이트 되었습니다' });
    } catch {
      open({ type: 'warn', message: '노티피케이션 토큰이 업데이트를 실패하였습니다' });
    }
  };

  return () => {
    presses.current += 1;
    if (presses.current === ignoredPresses + 1) refresh().catch(() => undefined);
  };
}
