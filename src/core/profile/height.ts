export const HEIGHT_DIGITS = 3;
const SHORTEST = 100;
const TALLEST = 299;

/** Nearly everybody is between one and two metres tall. */
export const FIRST_HEIGHT_DIGIT = '1';

export const isHeight = (height: number | undefined): height is number =>
  height !== undefined && height >= SHORTEST && height <= TALLEST;

/** The nearest height that a profile can have. */
export const clampHeight = (height: number) => Math.min(Math.max(height, SHORTEST), TALLEST);
