/** One slide of a toast, in or out. */
export const ANIMATION_DURATION = 300;

/** How long a toast stays down when nothing cuts it short. */
export const HOLD_DURATION = 1500;

/** While toasts wait, the one on screen is cut short at this rhythm. */
export const QUEUE_INTERVAL = 1000 + ANIMATION_DURATION;
