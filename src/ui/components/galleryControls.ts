export type GalleryControls = {
  /** By how many pages the arrow keys turn. */
  turn: (pages: number) => void;
  /** Towards the picture (1) or away from it (-1), by the mouse wheel. */
  zoom: (direction: 1 | -1) => void;
};
