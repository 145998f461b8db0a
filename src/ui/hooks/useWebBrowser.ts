import { deviceLinking } from '@/platform/linking';

const openInAppBrowser = (url: string): void => {
  void deviceLinking.openUrl(url);
};

/** Opens addresses outside the app; what can't be opened is passed over in silence. */
export const useWebBrowser = () => ({ openInAppBrowser });
