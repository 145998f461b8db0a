/** What runs: the update channel of the build and the over-the-air update, where there are any. */
export type UpdateInfo = { channel?: string; updateId?: string };
