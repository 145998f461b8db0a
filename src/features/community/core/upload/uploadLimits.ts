export const MAX_RETRY_COUNT = 3;
/** An upload address that ends sooner than this isn't used again. */
export const URL_EXPIRY_BUFFER_MS = 60_000;
export const DEFAULT_MAX_COUNT = 5;
/** Bytes, of the file that is sent. */
export const DEFAULT_MAX_FILE_SIZE = 10 * 1024 * 1024;
/** Pixels of the longest side. */
export const DEFAULT_MAX_RESOLUTION = 2048;
/** From 0 to 1, the best quality. */
export const DEFAULT_COMPRESSION = 0.8;
/** By the number of failures so far. */
const RETRY_DELAYS = [1000, 2000, 4000] as const;
/** Width divided by height: beyond these two a picture would lose too much by being made smaller. */
export const EXTREME_ASPECT_RATIO_MIN = 0.25;
export const EXTREME_ASPECT_RATIO_MAX = 4;

export const getRetryDelay = (failures: number): number =>
  RETRY_DELAYS[Math.min(failures, 2) as 0 | 1 | 2];
