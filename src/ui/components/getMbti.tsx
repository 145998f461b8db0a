import type { ReactNode } from 'react';

import { translate, type TextKey } from '@/core/i18n';
import { Illustration, type IllustrationType } from '@/ui/illustrations';
import { MBTI_CODES, type MbtiCode } from '@/ui/illustrations/mbtiArt';
import { MirvoColor } from '@/ui/tokens/colors';
import type { ColorInput } from '@/ui/tokens/colorToken';
import { mbtiColors } from '@/ui/tokens/mbtiColors';

export type MbtiDescriptor = {
  /** "ENFP" */
  title: string;
  /** The type's animal, in the language of the moment. */
  subTitle: string;
  icon?: () => ReactNode;
  smallIcon?: () => ReactNode;
  backgroundColor: string;
  /** Reads on `backgroundColor`. */
  color: ColorInput;
};

const nicknames: Record<MbtiCode, TextKey> = {
  enfp: '인간 스파클링 허스키.t',
  intp: '상상력 부자 레서 판다.t',
  entj: '황제가 될 상 도베르만.t',
  isfj: '인간 솜사탕 롭이어.t',
  entp: '본투비 딜러 비글.t',
  isfp: '프로 집콕러 페르시안.t',
  esfj: '친화력 만렙 푸들.t',
  istj: '모범생 치와와.t',
  esfp: '파티 풀 부킹 웰시코기.t',
  istp: '반전 매력 햄스터.t',
  estj: '계획력 만렙 보더콜리.t',
  enfj: '의리 보스 골든 리트리버.t',
  intj: '심장은 따듯한 AI 페럿.t',
  infp: '감성충만 아메리칸 숏헤어.t',
  infj: '조용한 팩폭러 포메라니안.t',
  estp: '직진 본능 뱅갈.t',
};

const unknownType: MbtiDescriptor = {
  title: '',
  subTitle: '',
  backgroundColor: MirvoColor.Black,
  color: MirvoColor.PureWhite,
};

const isMbtiCode = (code: string): code is MbtiCode =>
  (MBTI_CODES as readonly string[]).includes(code);

const pictureOf = (series: 'Mbti' | 'MbtiSmall', code: MbtiCode) =>
  `${series}${code.charAt(0).toUpperCase()}${code.slice(1)}` as IllustrationType;

/** How a personality type looks. Codes come in lower case; one that is no type has no look at all. */
export function getMbti(code: MbtiCode | '' | null | undefined, iconSize?: number): MbtiDescriptor;
export function getMbti(
  code: string | null | undefined,
  iconSize?: number,
): MbtiDescriptor | undefined;
export function getMbti(code: string | null | undefined, iconSize = 24) {
  if (!code) return unknownType;
  if (!isMbtiCode(code)) return undefined;
  const draw = (series: 'Mbti' | 'MbtiSmall') => () => (
    <Illustration type={pictureOf(series, code)} width={iconSize} height={iconSize} />
  );
  return {
    title: code.toUpperCase(),
    subTitle: translate(nicknames[code]),
    icon: draw('Mbti'),
    smallIcon: draw('MbtiSmall'),
    ...mbtiColors[code],
  };
}
