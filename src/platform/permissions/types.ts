export type Permission = 'preciseLocation' | 'approximateLocation' | 'notification';

/** "undetermined" until the user has been asked. */
export type PermissionAnswer = 'granted' | 'denied' | 'undetermined';

export type Permissions = {
  /** Reads the present answer without a prompt. */
  check(permission: Permission): Promise<PermissionAnswer>;
  /** Asks the user where the platform still lets the app ask, else gives the present answer. */
  request(permission: Permission): Promise<PermissionAnswer>;
};
