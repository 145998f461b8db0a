export const STAR_RATING_COLOR = '#FFCE50';
