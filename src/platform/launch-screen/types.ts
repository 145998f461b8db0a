/** What the platform shows of its own while the app starts. */
export type LaunchScreen = {
  /** Keeps it until the app has something to show in its place. */
  keep: () => void;
  hide: () => void;
};
