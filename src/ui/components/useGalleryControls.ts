import type { GalleryControls } from './galleryControls';

/** Phones have neither arrow keys nor a wheel. */
export const useGalleryControls = (_controls: GalleryControls): void => undefined;
