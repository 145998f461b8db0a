import type { MbtiCode } from '@/ui/illustrations/mbtiArt';
import type { ColorInput } from '@/ui/tokens/colorToken';
import { mbtiColors } from '@/ui/tokens/mbtiColors';

/** Ground of the description box. */
const boxes: Record<MbtiCode, string> = {
  enfp: '#6A00DD',
  enfj: '#EB5489',
  entj: '#1C1C1C',
  entp: '#E15614',
  esfj: '#009C3E',
  esfp: '#E1CC13',
  estj: '#E1360B',
  estp: '#1256CE',
  infj: '#9DE052',
  infp: '#E17F05',
  intj: '#E1BE62',
  intp: '#C749DC',
  isfj: '#11ADD0',
  isfp: '#DD81A6',
  istj: '#414DD4',
  istp: '#00B09E',
};

type MbtiResultStyle = { color: string; box: string; text: ColorInput };

/** The colours of each type's result page; a text that is no type has none. */
export const mbtiResultStyles: Partial<Record<string, MbtiResultStyle>> = Object.fromEntries(
  Object.entries(boxes).map(([type, box]) => {
    const { backgroundColor, color } = mbtiColors[type as MbtiCode];
    return [type, { color: backgroundColor, box, text: color }];
  }),
);
