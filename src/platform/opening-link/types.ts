/** The link that opened the app. */
export type OpeningLink = {
  /** Nothing once it has been followed. */
  read: () => string | undefined;
  /**
   * It has been followed: neither a restart nor a screen that the system draws anew goes there again. Later
   * links are the router's, until the returned step says that the app's screen is gone: the next one opens it.
   */
  forget: () => () => void;
  /** Before a restart of an app that hasn't come to its link yet: the next start finds it again. */
  keep: () => void;
};
