/** The colours that every drawing of the app is made of. */
export type Palette = {
  fur: string;
  /**
   * Used by `figure` for the bands across the tail.
   */
  furShade: string;
  cream: string;
  creamShade: string;
  limb: string;
  ink: string;
  blush: string;
  tongue: string;
  tear: string;
  heart: string;
  star: string;
};

export type Tone = 'color' | 'grey';

/**
 * Both tones fill the same keys, so a drawing that reads its colours from here turns grey without
 * any other change.
 */
export const palettes: Record<Tone, Palette> = {
  color: {
    fur: '#F4874B',
    furShade: '#D9622F',
    cream: '#FFF0DE',
    creamShade: '#FFDFC2',
    limb: '#5A2B45',
    ink: '#3A1C36',
    blush: '#FF9C8F',
    tongue: '#FF7B84',
    tear: '#7CC9F5',
    heart: '#FF4F8B',
    star: '#FFD34E',
  },
  grey: {
    fur: '#C6C5CB',
    furShade: '#AAA9B1',
    cream: '#F6F6F8',
    creamShade: '#E3E2E7',
    limb: '#7C7A84',
    ink: '#55535C',
    blush: '#B7B5BE',
    tongue: '#A5A3AC',
    tear: '#DAD9E0',
    heart: '#8B8993',
    star: '#FFFFFF',
  },
};

/**
 * These ignore the tone, so parts painted with them keep their colour beside a grey mascot. `ink`,
 * `sky` and `sun` repeat the `ink`, `tear` and `star` of the colour palette.
 */
export const paint = {
  purple: '#773BEB',
  deepPurple: '#5D2EB7',
  lightPurple: '#9471F5',
  lilac: '#CDB9FB',
  mist: '#EFE8FF',
  white: '#FFFFFF',
  biscuit: '#E9B552',
  biscuitShade: '#C98F2E',
  biscuitLight: '#F7D68D',
  cocoa: '#9A5B1E',
  pink: '#FF689D',
  coral: '#FF6564',
  mint: '#2CC9A0',
  sky: '#7CC9F5',
  sun: '#FFD34E',
  ink: '#3A1C36',
};
