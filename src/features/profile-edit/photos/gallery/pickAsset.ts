import type { PickerAsset } from '@/core/photo';

export const isSameAsset = (one: PickerAsset, other: PickerAsset) =>
  one.filename === other.filename;

/** The selection after a tap on a photo of the library; "full" when there is no room for it. */
export function pickAsset(
  assets: readonly PickerAsset[],
  photo: PickerAsset,
  limit: number,
): PickerAsset[] | 'full' {
  const candidate = { ...photo, isWarning: true };
  if (limit <= 1) return [candidate];
  const others = assets.filter((asset) => !isSameAsset(asset, photo));
  if (others.length < assets.length) return others;
  return assets.length < limit ? [...assets, candidate] : 'full';
}
