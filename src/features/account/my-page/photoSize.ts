export const PHOTO_SIZE = 88;
