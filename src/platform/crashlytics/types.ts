/** The second crash-reporting service, which also takes the crashes of native code. */
export type Crashlytics = {
  isCollectionEnabled(): boolean;
  /** Records a failure that didn't end the app. */
  recordError(error: Error, name: string): void;
  /** Adds a line that travels with the next crash report. */
  log(line: string): void;
  setAttributes(attributes: Record<string, string>): Promise<void>;
  /** Ends the app at once. */
  crash(): void;
};
