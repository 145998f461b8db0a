/** The digits of a text. Japanese keyboards also write them full-width. */
export const digitsOf = (text: string): string => text.normalize('NFKC').replace(/\D/g, '');
