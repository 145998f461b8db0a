const TIP_LENGTH = 20;

/** Why a neighbourhood tip can't be taken. Tips exist in Korea alone, so the texts are Korean. */
export function refuseTip(text: string): string | undefined {
  if (text.length > TIP_LENGTH) return `최대${TIP_LENGTH}자까지 입력할 수 있어요`;
  if (text.split('\n').length > 2) return '줄바꿈은 2개 이상 사용할 수 없습니다.';
  return undefined;
}
