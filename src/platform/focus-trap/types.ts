/** Keeps the keyboard's focus within the view; answers the step that gives it back. */
export type TrapFocus = (view: unknown) => () => void;
