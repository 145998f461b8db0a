import { useQuery } from '@tanstack/react-query';
import { useTranslation } from 'react-i18next';

import { createQueryKey } from '@/core/api';
import { permissions, type Permission } from '@/platform/permissions';
import { useTagNotification } from '@/ui/overlays';

async function isGranted(permission: Permission, isRequest: boolean): Promise<boolean> {
  try {
    const ask = isRequest ? permissions.request : permissions.check;
    return (await ask(permission)) === 'granted';
  } catch {
    return false;
  }
}

type LocationPermissionOptions = {
  /** Load the answer when none is cached. */
  enabled?: boolean;
  /** Loading asks the user, rather than only checking. */
  isRequest?: boolean;
};

/** Whether the app may use the precise location: one answer for the whole app. */
export function useLocationPermission({
  enabled = false,
  isRequest = false,
}: LocationPermissionOptions = {}) {
  const { t } = useTranslation();
  const { open } = useTagNotification();
  const { data, refetch } = useQuery({
    queryKey: createQueryKey('LocationPermission'),
    queryFn: () => isGranted('preciseLocation', isRequest),
    enabled,
    retry: false,
    staleTime: Infinity,
    gcTime: Infinity,
  });

  const refetchLocationPermission = async () => {
    // A second asking joins the first, whose prompt may still be open.
    const result = await refetch({ cancelRefetch: false });
    if (isRequest && !result.data && (await isGranted('approximateLocation', false))) {
      open({ type: 'warn', message: t('정확한 위치를 사용하도록 설정해주세요.t') });
    }
    return result;
  };

  return { isAgreeLocationPermission: data, refetchLocationPermission };
}
