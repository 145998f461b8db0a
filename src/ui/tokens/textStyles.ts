import type { FontFamily } from './fonts';

type TextStyleToken = { fontFamily: FontFamily; fontSize: number; lineHeight: number };

const style = (
  weight: 'Bold' | 'SemiBold' | 'Medium' | 'Regular',
  fontSize: number,
  lineHeight: number,
): TextStyleToken => ({ fontFamily: `Pretendard${weight}`, fontSize, lineHeight });

/** Hangul and kana fill their whole square, so lines stand wider apart than Latin text needs. */
export const textStyles = {
  bigTitleB: style('Bold', 26, 34),
  titleB: style('Bold', 22, 30),
  subtitleSb: style('SemiBold', 20, 28),
  bigBody1B: style('Bold', 18, 24),
  bigBody2Sb: style('SemiBold', 18, 24),
  bigBody3M: style('Medium', 18, 24),
  body1B: style('Bold', 16, 22),
  body2Sb: style('SemiBold', 16, 22),
  body3M: style('Medium', 16, 22),
  buttonSb: style('SemiBold', 16, 20),
  subButtonSb: style('SemiBold', 14, 18),
  caption1M: style('Medium', 14, 20),
  caption1LinkSb: style('SemiBold', 14, 20),
  caption2R: style('Regular', 12, 16),
  caption2LinkSb: style('SemiBold', 12, 16),
};

export type TextVariant = keyof typeof textStyles;
