/** Without the device's inset above it. */
export const HOME_TOP_TAB_BAR_HEIGHT = 44;
