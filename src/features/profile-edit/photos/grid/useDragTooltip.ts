import { useEffect, useState } from 'react';

import { getStoredBoolean, setStoredBoolean, storeKey } from '@/core/storage';

/** Tells once per device that photos can be dragged, as soon as there are two of them. */
export function useDragTooltip(photoCount: number) {
  const [isWanted, setIsWanted] = useState(false);
  const [isVisible, setIsVisible] = useState(false);

  useEffect(() => {
    void getStoredBoolean(storeKey.galleryDragTooltipShown).then((wasShown) =>
      setIsWanted(!wasShown),
    );
  }, []);

  const isDue = isWanted && photoCount > 1 && !isVisible;
  if (isDue) {
    setIsVisible(true);
    setIsWanted(false);
  }
  useEffect(() => {
    if (isVisible) void setStoredBoolean(storeKey.galleryDragTooltipShown, true);
  }, [isVisible]);

  return { isVisible, hide: () => setIsVisible(false) };
}
