export type Device = {
  /** Tells this installation from others; outlives every session. */
  installationId: string;
  /** Version of the installed build; absent where nothing is installed. */
  binaryVersion?: string;
};
