type DeviceRecord = {
  appVersion: string;
  safeAreaInsets: { top: number; right: number; bottom: number; left: number };
  platform: { os: string; version: string | number };
  customHeader: Record<string, string>;
};

/** A script that leaves the record where the web front end's pages look for it. */
export function createDeviceRecordScript(device: DeviceRecord): string {
  const { appVersion, safeAreaInsets, platform, customHeader } = device;
  const { top, right, bottom, left } = safeAreaInsets;
  const record = JSON.stringify({
    appVersion,
    safeAreaInsets: { top, right, bottom, left },
    platform,
    customHeader,
  });
  return `if (typeof window !== 'undefined') window.localStorage.setItem('mirvo_deviceInfo', ${JSON.stringify(record)});`;
}
