export type PageStyle = {
  /** The caret, and the ring around what the keyboard has reached. */
  accentColor: string;
  selectionColor: string;
};
