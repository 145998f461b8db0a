import { useQueryClient, type QueryClient } from '@tanstack/react-query';

import { useDataSource, type ApiClient } from '@/core/api';
import { useTagNotification } from '@/ui/overlays';
import { useBottomSheet, type BottomSheetOperations } from '@/ui/sheets';

/** What reporting and blocking work with. Web pages ask for them too, and have no screen of their own. */
export type SafetyTools = {
  apiClient: ApiClient;
  queryClient: QueryClient;
  sheets: Pick<BottomSheetOperations, 'ask' | 'update'>;
  openToast: ReturnType<typeof useTagNotification>['open'];
};

export function useSafetyTools(): SafetyTools {
  const { apiClient } = useDataSource();
  const queryClient = useQueryClient();
  const sheets = useBottomSheet();
  const { open: openToast } = useTagNotification();
  return { apiClient, queryClient, sheets, openToast };
}
