/** Phones always have a place to store something. */
export {};
