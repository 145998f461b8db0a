import { deviceLinking } from '@/platform/linking';
import { runtimePermissions } from '@/platform/runtime-permissions';

import type { BridgeHandlers } from '../types';

const handlers = {
  PERMISSION_CHECK: ({ data }) => runtimePermissions.check(data.permission),
  PERMISSION_REQUEST: ({ data }) => runtimePermissions.request(data.permission, data.rationale),
  PERMISSION_CHECK_NOTIFICATIONS: () => runtimePermissions.checkNotifications(),
  PERMISSION_REQUEST_NOTIFICATIONS: ({ data }) =>
    runtimePermissions.requestNotifications(data.options),
  PERMISSION_CHECK_MULTIPLE: ({ data }) => runtimePermissions.checkMultiple(data.permissions),
  PERMISSION_REQUEST_MULTIPLE: ({ data }) => runtimePermissions.requestMultiple(data.permissions),
  PERMISSION_OPEN_SETTINGS: () => {
    void deviceLinking.openAppSettings();
  },
  PERMISSION_CHECK_LOCATION_ACCURACY: () => runtimePermissions.checkLocationAccuracy(),
  PERMISSION_REQUEST_LOCATION_ACCURACY: ({ data }) =>
    runtimePermissions.requestLocationAccuracy(data.options),
} satisfies Partial<BridgeHandlers>;

export const usePermissionHandler = () => handlers;
