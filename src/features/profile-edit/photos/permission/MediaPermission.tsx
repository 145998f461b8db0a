import type { ReactNode } from 'react';

import { AvailablePermission } from './getPermissionKey';
import { PhotoAccessContext } from './PhotoAccessContext';
import { usePermission } from './usePermission';

type MediaPermissionProps = { fallback: ReactNode; children: ReactNode };

/** Shows the photos unless the user has refused them. The library itself asks first. */
export function MediaPermission({ fallback, children }: MediaPermissionProps) {
  const { permissionStatus, refresh } = usePermission({
    permission: AvailablePermission.PHOTO,
    useManualRequest: true,
  });
  const isRefused = permissionStatus === 'denied' || permissionStatus === 'blocked';
  return isRefused ? <PhotoAccessContext value={refresh}>{fallback}</PhotoAccessContext> : children;
}
