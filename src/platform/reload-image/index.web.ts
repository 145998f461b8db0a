/** A page that reloads shows nothing of ours meanwhile. */
export const getReloadImageUri = async () => undefined;
