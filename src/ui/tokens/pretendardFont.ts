import type { FontFamily } from './fonts';

/** The typeface's files by family name, to be loaded before the first text shows. */
export const PretendardFont: Partial<Record<FontFamily, number>> = {
  PretendardExtraBold: require('pretendard/dist/public/static/Pretendard-ExtraBold.otf') as number,
  PretendardBold: require('pretendard/dist/public/static/Pretendard-Bold.otf') as number,
  PretendardSemiBold: require('pretendard/dist/public/static/Pretendard-SemiBold.otf') as number,
  PretendardMedium: require('pretendard/dist/public/static/Pretendard-Medium.otf') as number,
  PretendardRegular: require('pretendard/dist/public/static/Pretendard-Regular.otf') as number,
};
