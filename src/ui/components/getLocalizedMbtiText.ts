import type { Country } from '@/core/market';

/** Japan knows the types by their role rather than by their letters. */
const roleNames = new Map([
  ['enfj', '主人公'],
  ['enfp', '運動家'],
  ['entj', '指揮官'],
  ['entp', '討論者'],
  ['esfj', '領事'],
  ['esfp', 'エンターテイナー'],
  ['estj', '幹部'],
  ['estp', '起業家'],
  ['infj', '提唱者'],
  ['infp', '仲介者'],
  ['intj', '建築家'],
  ['intp', '論理学者'],
  ['isfj', '擁護者'],
  ['isfp', '冒険者'],
  ['istj', '管理者'],
  ['istp', '巨匠'],
]);

type MbtiInMarket = { mbti?: string | null; country: Country };

/** What a market calls a personality type: "ENFP" or "運動家(ENFP)". */
export function getLocalizedMbtiText({ mbti, country }: MbtiInMarket): string | undefined {
  if (!mbti) return undefined;
  if (country === 'KR') return mbti.toUpperCase();
  const roleName = roleNames.get(mbti);
  return roleName && `${roleName}(${mbti.toUpperCase()})`;
}
