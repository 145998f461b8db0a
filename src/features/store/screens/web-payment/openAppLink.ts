import { PaymentLink } from './PaymentLink';

/** Opens a link to another app, outside of the web view. False for pages, which the web view loads itself. */
export function openAppLink(url: string, onLaunchFailed: () => void): boolean {
  const link = new PaymentLink(url);
  if (!link.isAppLink()) return false;
  void link.launchApp().then((hasOpened) => {
    if (!hasOpened) onLaunchFailed();
  });
  return true;
}
