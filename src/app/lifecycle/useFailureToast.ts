import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';

import { isFeatureSuspendedError } from '@/core/api';
import { useTagNotification } from '@/ui/overlays';

/** Says that something could not be saved wherever nobody else says it. */
export function useFailureToast() {
  const { t } = useTranslation();
  const { open } = useTagNotification();
  const mutations = useQueryClient().getMutationCache();
  const tell = useEffectEvent(() =>
    open({ type: 'negative', message: t('일시적인 오류가 발생했어요.t') }),
  );

  useEffect(
    () =>
      mutations.subscribe((event) => {
        if (event.type !== 'updated' || event.action.type !== 'error') return;
        // Suspended members have been told, and their view says it once more.
        if (!event.mutation.meta?.failure && !isFeatureSuspendedError(event.action.error)) tell();
      }),
    [mutations],
  );
}
