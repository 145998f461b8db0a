import type { TextKey } from '@/core/i18n';

const MAX_LENGTH = 400;
const MAX_PARAGRAPHS = 4;
const MIN_LENGTH = 10;
export const TARGET_LENGTH = 30;

/** A text that some rule forbids, with the reason that the user reads. */
type Refusal = { key: TextKey; value?: number };

/** Why a text can't become the introduction; nothing when it can. */
export function findRefusal(text: string): Refusal | undefined {
  if (text.endsWith('\n\n\n')) return { key: '연속으로 줄바꿈 할 수 없어요.t' };
  if (text.split('\n\n').length > MAX_PARAGRAPHS) return { key: '행 제한이 초과되었어요.t' };
  if (text.length > MAX_LENGTH)
    return { key: '최대 {{value}}자까지 입력할 수 있어요.t', value: MAX_LENGTH };
  return undefined;
}

export const isLongEnough = (length: number) => length >= MIN_LENGTH;

/** Urges the user on. */
export function getProgressCaption(length: number): { key: TextKey; value?: number } {
  if (length < MIN_LENGTH)
    return { key: '{{value}}자 이상으로 나를 소개해 보세요.t', value: MIN_LENGTH };
  if (length < TARGET_LENGTH)
    return { key: '{{value}}자 이상 작성 시 매칭률이 10% 높아져요.t', value: TARGET_LENGTH };
  return { key: '매칭률이 10% 높아졌어요!.t' };
}
