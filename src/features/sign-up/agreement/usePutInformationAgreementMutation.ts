import { useMutation } from '@tanstack/react-query';

import { useDataSource } from '@/core/api';
import type { InformationAgreement } from '@/core/api/records/setting';

export function usePutInformationAgreementMutation() {
  const { apiClient } = useDataSource();
  return useMutation({
    mutationFn: (agreement: InformationAgreement) =>
      apiClient.setting.putInformationAgreement(agreement),
  });
}
