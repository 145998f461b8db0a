type InterleavedEntry<Photo, Info> = { photo: Photo; gap: boolean } | { info: Info };

/** One photo before each block, the surplus ones at the end; only photos in a row touch each other. */
export function interleave<Photo, Info>(
  photos: readonly Photo[],
  infos: readonly Info[],
): InterleavedEntry<Photo, Info>[] {
  const isLast = (index: number) => index === photos.length - 1;
  const pairs = infos.flatMap((info, index) => {
    const photo = photos[index];
    return photo === undefined ? [{ info }] : [{ photo, gap: true }, { info }];
  });
  const rest = photos
    .slice(infos.length)
    .map((photo, index) => ({ photo, gap: isLast(infos.length + index) }));
  return [...pairs, ...rest];
}
