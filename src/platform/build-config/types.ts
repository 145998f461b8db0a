/** What the build fixed for this package of the app. */
export type BuildConfig = {
  version?: string;
  androidVersionCode?: number;
  /** The runtime keys of `.env.example`; absent where the build supplied none. */
  secrets: Partial<Record<string, string>>;
};
