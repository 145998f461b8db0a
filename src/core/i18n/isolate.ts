/** Letters and marks that turn the direction of a line. */
const turning =
  /[\u0590-\u08FF\u200F\u202A-\u202E\u2066-\u2069\uFB1D-\uFDFF\uFE70-\uFEFC]|\uD83A|\uD83B/;

/** They reach beyond the text that they stand in, unless it ends them again. */
const spanning = /[\u202A-\u202E\u2066-\u2069]/g;

/**
 * What somebody has written, for a line that holds other things as well: its direction then turns nothing
 * around it, such as an age of 21 into 12. The mark before it says that the line itself runs from the left:
 * browsers would ask its first letter. Texts from `t` and `translate` isolate their values by themselves.
 */
export const isolate = (text: string): string =>
  turning.test(text) ? `\u200E\u2068${text.replace(spanning, '')}\u2069` : text;
