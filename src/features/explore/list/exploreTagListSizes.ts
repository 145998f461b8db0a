/** All rows, also those that only hold a place. */
export const EXPLORE_TAG_LIST_ITEM_HEIGHT = 104;
export const EXPLORE_TAG_LIST_ITEM_EMOJI_SIZE = 88;
