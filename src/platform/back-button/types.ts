/**
 * Puts `handler` in front of those that were registered before it; answers the step that removes it.
 * A handler that returns true ends the press, one that returns false leaves it to the others.
 */
export type WatchBackButton = (handler: () => boolean) => () => void;
