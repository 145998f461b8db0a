import { ConvertUrl } from './ConvertUrl';

/** True when the web view shall load the address; links to other apps are opened outside of it. */
export function urlConverter(url: string, onLaunchFailed: () => void): true | undefined {
  const converted = new ConvertUrl(url);
  if (!converted.isAppLink()) return true;
  void converted.launchApp().then((hasOpened) => {
    if (!hasOpened) onLaunchFailed();
  });
  return undefined;
}
