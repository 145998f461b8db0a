import { hashKey, useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useTranslation } from 'react-i18next';

import { createQueryKey, useDataSource } from '@/core/api';
import { MessageTypeEnum } from '@/core/api/MessageTypeEnum';
import { useMessageRepository } from '@/core/messages/useMessageRepository';
import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';
import { useAppForegroundBackground } from '@/core/navigation/useAppForegroundBackground';
import { useAuthGatewayQuery } from '@/core/session';
import { sleep } from '@/core/sleep';

const noticeKey = hashKey(createQueryKey('NotificationMessage'));

/** Leads to the reason once the server has refused the photos of a sign-up that is in review. */
export function useImageRejectionCheck(): void {
  const { t } = useTranslation();
  const { apiClient } = useDataSource();
  const queryClient = useQueryClient();
  const { refetchAuthGateway } = useAuthGatewayQuery();
  // Also keeps the notice registered in the cache, where a push message marks it as out of date.
  const { consumeMessage } = useMessageRepository({ enabled: false });
  const lastHandled = useRef<number>(undefined);

  const check = async () => {
    const { data: notices } = await apiClient.notification.getMessage();
    const notice = notices[0];
    if (notice?.type !== MessageTypeEnum.IMAGE_REJECTION) return;
    const reason = notice.data.map(({ description }) => description).join(' ');

    const gateway = await refetchAuthGateway({ throwOnError: true });
    if (gateway.data?.data.userState !== 'review') return;
    // Two checks at once find the same notice.
    if (lastHandled.current === notice.id) return;
    lastHandled.current = notice.id;
    consumeMessage(notice.id);

    await sleep(500);
    if (safeRouter.canDismiss()) safeRouter.dismissAll();
    safeRouter.navigate({
      pathname: ScreenName.ImageRejectedScreen,
      params: { description: reason.trim() || t('프로필 가이드라인을 확인해주세요.t') },
    });
  };
  // The next occasion tries again.
  const checkQuietly = () => void check().catch(() => undefined);
  const onOccasion = useEffectEvent(checkQuietly);

  useAppForegroundBackground({ onForeground: checkQuietly });
  useEffect(() => {
    onOccasion();
    return queryClient.getQueryCache().subscribe((event) => {
      const isOutdated = event.type === 'updated' && event.action.type === 'invalidate';
      if (isOutdated && event.query.queryHash === noticeKey) onOccasion();
    });
  }, [queryClient]);
}
