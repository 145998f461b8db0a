import type { TextKey } from '@/core/i18n';

export const SPARK_MESSAGE_LENGTH = 150;
const SPARK_MESSAGE_LINES = 3;

const lineBreaks = (text: string) => text.split('\n').length - 1;

/** Why a message that goes with a spark can't be taken, or nothing when it can. */
export function refuseSparkMessage(text: string): TextKey | undefined {
  if (text.endsWith('\n\n')) return '연속으로 줄바꿈 할 수 없어요.t';
  if (lineBreaks(text) >= SPARK_MESSAGE_LINES) return '행 제한이 초과되었어요.t';
  if (text.length > SPARK_MESSAGE_LENGTH) return '최대 {{value}}자까지 입력할 수 있어요.t';
  return undefined;
}
