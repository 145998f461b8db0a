type ImageBoxInput = {
  width: number;
  height?: number;
  /** Height divided by width, as all ratios here; unknown until the picture is there. */
  loadedRatio?: number;
  maxAspectRatio: number;
  defaultAspectRatio: number;
};

/** How much room a picture gets: a very tall one is shown whole, between black bars. */
export function getImageBox({
  width,
  height,
  loadedRatio,
  maxAspectRatio,
  defaultAspectRatio,
}: ImageBoxInput) {
  if (height !== undefined) return { height, contentFit: 'cover', isLetterboxed: false } as const;
  const ratio =
    loadedRatio === undefined ? defaultAspectRatio : Math.min(loadedRatio, maxAspectRatio);
  return {
    height: width * ratio,
    contentFit: 'contain',
    isLetterboxed: loadedRatio !== undefined && loadedRatio > maxAspectRatio,
  } as const;
}
