import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useTranslation } from 'react-i18next';

import { userEvent } from '@/core/analytics';
import { queryRetry, useDataSource } from '@/core/api';
import type { SettingChange } from '@/core/api/records/setting';
import { useTagNotification } from '@/ui/overlays';

import { changeSetting, settingKey, withOpenChanges } from './settingChanges';
import { getSettingProperties } from './settingProperties';

/** The user's settings. Without `enabled` it only reads what another holder has loaded. */
export function useSetting({ enabled = false }: { enabled?: boolean } = {}) {
  const { t } = useTranslation();
  const { apiClient } = useDataSource();
  const queryClient = useQueryClient();
  const { open } = useTagNotification();
  const settingQuery = useQuery({
    queryKey: settingKey,
    queryFn: async () => withOpenChanges(queryClient, (await apiClient.setting.getSetting()).data),
    enabled,
    retry: queryRetry(5),
  });

  const setting = settingQuery.data;

  /** Shows the change at once; when the server refuses it, it is taken back, explained, and this fails. */
  const updateSetting = async (change: SettingChange) => {
    try {
      const send = () => apiClient.setting.putSetting(change);
      await changeSetting(queryClient, change, send, setting);
    } catch (error) {
      open({ type: 'negative', message: t('잠시 후 다시 시도해주세요.t') });
      throw error;
    }
    const properties = getSettingProperties(change);
    if (properties) userEvent.putUserProperties(properties);
  };

  return { settingQuery, setting, updateSetting, refetchSetting: settingQuery.refetch };
}
