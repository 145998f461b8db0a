import { deviceLinking } from '@/platform/linking';

const pages = {
  openAppSettings: deviceLinking.openAppSettings,
  openLocationSettings: deviceLinking.openLocationSettings,
};

export type SettingsAction = keyof typeof pages;

const isSettingsAction = (action: string): action is SettingsAction => Object.hasOwn(pages, action);

/** Opens a page of the system settings; true when one has opened. */
export async function openIntent(action: string): Promise<boolean> {
  return isSettingsAction(action) && (await pages[action]());
}
