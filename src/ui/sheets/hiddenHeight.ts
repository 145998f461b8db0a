const share = (snapPoint: string | undefined) => Number.parseFloat(snapPoint ?? '0') / 100;

/**
 * The sheet view draws content for its highest position. At a lower one this much of it lies below
 * the screen, where the last rows of a list could not be reached.
 */
export const hiddenHeight = (snapPoints: string[], restingAt: number, screenHeight: number) =>
  (share(snapPoints.at(-1)) - share(snapPoints[restingAt])) * screenHeight;
