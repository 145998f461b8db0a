/** Secret texts by key, held by the platform's keychain. */
export type SecureStore = {
  get(key: string): Promise<string | null>;
  set(key: string, value: string): Promise<void>;
  remove(key: string): Promise<void>;
  /** Whether other windows of the app read and write here too, as a browser's do. */
  isShared: boolean;
  /** Runs the task while no other window runs one. */
  runAlone<Result>(task: () => Promise<Result>): Promise<Result>;
};
