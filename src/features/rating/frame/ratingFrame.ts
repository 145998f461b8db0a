/** How long a rated card takes to leave the screen, in milliseconds. */
export const SLIDE_ANIMATION_DURATION = 300;

/** The bar over the deck, without the device's inset above it. */
export const RATING_TOP_BAR_HEIGHT = 44;
