/** Phones pick a weight by family, never by `fontWeight`. */
export const fontFamilyByWeight = {
  extrabold: 'PretendardExtraBold',
  bold: 'PretendardBold',
  semibold: 'PretendardSemiBold',
  medium: 'PretendardMedium',
  regular: 'PretendardRegular',
} as const;

export type FontFamily = (typeof fontFamilyByWeight)[keyof typeof fontFamilyByWeight];
export type FontWeightName = keyof typeof fontFamilyByWeight;

const fontFamilyByNumber: Record<string, FontFamily> = {
  400: 'PretendardRegular',
  500: 'PretendardMedium',
  600: 'PretendardSemiBold',
  700: 'PretendardBold',
  800: 'PretendardExtraBold',
};

/** The family of a weight from 400 to 800; a word such as "bold" and any other weight have none. */
export const fontFamilyOfWeight = (weight: string | number): FontFamily | undefined =>
  fontFamilyByNumber[weight];
