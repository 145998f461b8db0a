/** Texts by key on this device. Calls take effect in the order in which they are made. */
export type DeviceStorage = {
  get(key: string): string | undefined;
  set(key: string, value: string): void;
  remove(key: string): void;
  clear(): void;
};
