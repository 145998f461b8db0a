export type CrashReporterOptions = {
  apiKey: string;
  releaseStage: string;
  /** The over-the-air update that runs; none for the bundle that came with the build. */
  codeBundleId?: string;
  /** Sections that every report carries. */
  metadata: Record<string, Record<string, unknown>>;
  /** Whether what was thrown is worth a report. */
  isReportable(error: unknown): boolean;
};

export type CrashReporter = {
  start(options: CrashReporterOptions): void;
  /** False where the build has no key for the service. */
  isStarted(): boolean;
  setUser(id?: string, email?: string, name?: string): void;
  notify(error: unknown, section?: string, values?: Record<string, unknown>): void;
};
