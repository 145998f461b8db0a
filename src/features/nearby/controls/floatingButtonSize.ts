/** Height of the buttons that float over the map. */
export const FLOATING_BUTTON_SIZE = 44;
