import type { SettingType, UserSetting } from '@/core/api/records/setting';

/** Accounts from before the expiry notice have no such field, and get the notice. */
export const isShownOn = (setting: UserSetting, type: SettingType): boolean =>
  (type === 'preExpirePoint' && setting[type] === undefined) || Boolean(setting[type]);

/** Whether the user has switched any of these notifications on, which the system may hold back. */
export const wantsNotifications = (
  setting: UserSetting | undefined,
  items: readonly { type: SettingType }[],
): boolean => items.some(({ type }) => Boolean(setting?.[type]));
