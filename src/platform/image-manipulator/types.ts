type Size = { width: number; height: number };
type SavedImage = Size & { uri: string };

type RenderedImage = Size & {
  saveAsync: (options: {
    format: 'jpeg' | 'png';
    /** From 0 to 1, the best quality. */
    compress?: number;
  }) => Promise<SavedImage>;
};

/** Collects changes to a picture; `renderAsync` carries them out. */
export type ImageContext = {
  resize: (size: Partial<Size>) => ImageContext;
  crop: (area: Size & { originX: number; originY: number }) => ImageContext;
  renderAsync: () => Promise<RenderedImage>;
};
