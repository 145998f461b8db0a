import { useEffect, useEffectEvent } from 'react';

import type { GalleryControls } from './galleryControls';

const pagesByKey = new Map([
  ['ArrowRight', 1],
  ['ArrowLeft', -1],
]);

/** The gallery fills the screen, so the keys are its own wherever the focus is. */
export function useGalleryControls(controls: GalleryControls): void {
  const turn = useEffectEvent(controls.turn);
  const zoom = useEffectEvent(controls.zoom);

  useEffect(() => {
    const handleKey = (event: KeyboardEvent) => {
      const pages = pagesByKey.get(event.key);
      if (pages !== undefined) turn(pages);
    };
    const handleWheel = (event: WheelEvent) => {
      if (event.deltaY !== 0) zoom(event.deltaY < 0 ? 1 : -1);
    };
    document.addEventListener('keydown', handleKey);
    document.addEventListener('wheel', handleWheel, { passive: true });
    return () => {
      document.removeEventListener('keydown', handleKey);
      document.removeEventListener('wheel', handleWheel);
    };
  }, []);
}
