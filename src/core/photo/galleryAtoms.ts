import { createVolatileAtom } from '@/core/session/volatileAtom';

import type { PickerAsset } from './PickerAsset';

/** How the full-screen gallery and the screen that opened it hand the selection to each other. */
export const galleryAtoms = {
  create: createVolatileAtom<{ selectedAssets: PickerAsset[] }>({ selectedAssets: [] }),
};
