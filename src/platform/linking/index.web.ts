import type { DeviceLinking } from './types';

/** Schemes whose "address" is a page or a script of its own, which would run in the app's place. */
const refusedSchemes = ['javascript:', 'data:', 'vbscript:', 'blob:', 'file:'];

function parse(url: string): URL | undefined {
  try {
    return new URL(url);
  } catch {
    return undefined;
  }
}

/** Pages can't open a browser's settings: the user changes a site's permissions in the address bar. */
const nothingToOpen = async () => false;

export const deviceLinking: DeviceLinking = {
  async openUrl(url, { canReplaceApp = false } = {}) {
    const address = parse(url);
    if (!address || refusedSchemes.includes(address.protocol)) return false;
    const isPage = address.protocol === 'https:' || address.protocol === 'http:';
    if (!isPage) {
      window.location.assign(address.href);
      return true;
    }
    // Opened without a way back to the app, it wouldn't tell whether it has opened.
    const page = window.open(address.href, '_blank');
    if (page) {
      page.opener = null;
      return true;
    }
    if (!canReplaceApp) return false;
    window.location.replace(address.href);
    // Whatever the app did next would call the browser back.
    return new Promise(() => undefined);
  },
  openAppSettings: nothingToOpen,
  openLocationSettings: nothingToOpen,
};

export type { DeviceLinking } from './types';
