import { useState } from 'react';

import type { PickerAsset, SetPickerAssets } from '@/core/photo';

/** The photos as the user changes them, beginning with `given`. Other given ones take their place. */
export function useChosenPhotos(given: PickerAsset[]): [PickerAsset[], SetPickerAssets] {
  const [{ source, photos }, setState] = useState({ source: given, photos: given });
  if (source !== given) setState({ source: given, photos: given });

  const setPhotos: SetPickerAssets = (next) =>
    setState((last) => ({
      ...last,
      photos: typeof next === 'function' ? next(last.photos) : next,
    }));
  return [photos, setPhotos];
}
