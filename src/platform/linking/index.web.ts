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
  async openUrl(url) {
    const address = parse(url);
    if (!address || refusedSchemes.includes(address.protocol)) return false;
    const isPage = address.protocol === 'https:' || address.protocol === 'http:';
    if (isPage) window.open(address.href, '_blank', 'noopener');
    else window.location.assign(address.href);
    return true;
  },
  openAppSettings: nothingToOpen,
  openLocationSettings: nothingToOpen,
};

export type { DeviceLinking } from './types';
