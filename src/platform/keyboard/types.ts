export type DeviceKeyboard = {
  isVisible(): boolean;
  dismiss(): void;
  /** Calls `listener` whenever the keyboard has come up or gone; answers the step that ends it. */
  watch(listener: (isVisible: boolean) => void): () => void;
};
