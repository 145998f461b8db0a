type Identified = { id: string };

/** Photos that were selected and aren't on their way yet. */
export const findNewAssets = <Photo extends Identified>(
  selected: readonly Photo[],
  uploads: readonly Identified[],
): Photo[] => selected.filter(({ id }) => !uploads.some((upload) => upload.id === id));

/** The uploads in the order of the selection. */
export const buildReorderedAssets = <Upload extends Identified>(
  selected: readonly Identified[],
  uploads: readonly Upload[],
): Upload[] => selected.flatMap(({ id }) => uploads.find((upload) => upload.id === id) ?? []);

export const isOrderMatching = (
  one: readonly Identified[],
  other: readonly Identified[],
): boolean => one.length === other.length && one.every(({ id }, index) => id === other[index]?.id);
