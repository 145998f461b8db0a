import type { MbtiCode } from '@/ui/illustrations/mbtiArt';

import { MirvoColor } from './colors';
import type { ColorInput } from './colorToken';

const { PureBlack, PureWhite } = MirvoColor;

/** Each personality type's own ground, with the text colour that reads on it. */
export const mbtiColors: Record<MbtiCode, { backgroundColor: string; color: ColorInput }> = {
  enfp: { backgroundColor: '#8800FB', color: PureWhite },
  intp: { backgroundColor: '#E567FA', color: PureWhite },
  entj: { backgroundColor: '#303030', color: PureWhite },
  isfj: { backgroundColor: '#2FCBEE', color: PureBlack },
  entp: { backgroundColor: '#FF7432', color: PureWhite },
  isfp: { backgroundColor: '#FB9FC4', color: PureBlack },
  esfj: { backgroundColor: '#00BA5C', color: PureWhite },
  istj: { backgroundColor: '#5F6BF2', color: PureWhite },
  esfp: { backgroundColor: '#FFEA31', color: PureBlack },
  istp: { backgroundColor: '#0DCEBC', color: PureBlack },
  estj: { backgroundColor: '#FF5429', color: PureWhite },
  enfj: { backgroundColor: '#FF689D', color: PureWhite },
  intj: { backgroundColor: '#FFDC80', color: PureBlack },
  infp: { backgroundColor: '#FF9D23', color: PureBlack },
  infj: { backgroundColor: '#93F432', color: PureBlack },
  estp: { backgroundColor: '#3074EC', color: PureWhite },
};
