/** For saves that nobody waits for: a refused one has already been taken back and explained. */
export const inBackground = (save: Promise<unknown>): void => void save.catch(() => undefined);
