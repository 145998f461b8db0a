/** Secret texts by key, held by the platform's keychain. */
export type SecureStore = {
  get(key: string): Promise<string | null>;
  set(key: string, value: string): Promise<void>;
  remove(key: string): Promise<void>;
  /** Whether other windows of the app read and write here too, as a browser's do. */
  isShared: boolean;
  /**
   * Takes a secret that works once for this window alone. Answers how to give it back unused, or nothing
   * while another window has it. Without being given back it stays taken for as long as the window lives.
   */
  claim(secret: string): Promise<(() => void) | undefined>;
};
