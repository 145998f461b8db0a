import type { NotificationsResponse, PermissionStatus } from 'react-native-permissions';

type Rationale = {
  title: string;
  message: string;
  buttonPositive: string;
  buttonNegative?: string;
};

type Statuses = Record<string, PermissionStatus>;

/** The system's permissions by its own names, for web pages that know them. */
export type RuntimePermissions = {
  check: (permission: string) => Promise<PermissionStatus>;
  request: (permission: string, rationale?: Rationale) => Promise<PermissionStatus>;
  checkMultiple: (permissions: string[]) => Promise<Statuses>;
  requestMultiple: (permissions: string[]) => Promise<Statuses>;
  checkNotifications: () => Promise<NotificationsResponse>;
  requestNotifications: (options?: string[]) => Promise<NotificationsResponse>;
  checkLocationAccuracy: () => Promise<string>;
  requestLocationAccuracy: (options: { purposeKey: string }) => Promise<string>;
};
