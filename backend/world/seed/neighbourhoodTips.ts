import { createRandom } from '../random';

/** As long as the app lets them be: twenty letters. */
const tips = [
  '망원시장 꽈배기 진짜 맛있어요',
  '한강 노을 같이 볼 사람 🌇',
  '골목 끝 책방 고양이 귀여워요',
  '새로 생긴 베이글집 줄 없어요',
  '아침 러닝 코스 추천해요 🏃',
  '비 오는 날엔 역 앞 칼국수',
  '주말 플리마켓 열려요!',
  '이 동네 빵지순례 환영 🥐',
  '밤 산책하기 좋은 동네예요',
  '조용한 카페\n알려드려요',
];

/** What some people tell their neighbourhood; the same at every start. */
export function neighbourhoodTipOf(userId: number): string | undefined {
  const random = createRandom(userId * 7);
  return random.chance(0.35) ? random.pick(tips) : undefined;
}
