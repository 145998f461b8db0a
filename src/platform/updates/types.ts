export type UpdateCheck = { isAvailable: boolean };

export type ReloadScreen = { backgroundColor: string; imageUri?: string; imageSize: number };

/** The runtime that replaces the app's script bundle over the air. */
export type UpdateRuntime = {
  /** Absent where the running build belongs to no channel. */
  channel?: string;
  /** Absent while the app runs the bundle that its build embeds. */
  updateId?: string;
  check(): Promise<UpdateCheck>;
  download(): Promise<void>;
  /** Restarts the app, into the downloaded bundle if there is one. */
  reload(screen?: ReloadScreen): Promise<void>;
  /** Tells when the runtime, on whoever's asking, found nothing newer. Answers the step that ends it. */
  onNothingNewer(listener: () => void): () => void;
};
