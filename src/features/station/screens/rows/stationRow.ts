/** Measures that the rows of people share with what stands in their place. */
export const STATION_ROW = { PHOTO_SIZE: 90, INSET: 16 } as const;
