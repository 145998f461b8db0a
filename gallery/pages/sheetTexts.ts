/*
 * Holds the words for the sample sheets, one set per language, picked by language code.
 */
import type { Language } from '@/core/market';

const ko = {
  ok: '보러 가기',
  danger: '삭제하기',
  name: '햇살좋은날산책하는사람',
  short: '무엇을 하시겠어요?',
  long: '가까운 동네에서 취향이 꼭 맞는 친구를 찾아보세요. 하루에 한 번 새로운 추천이 도착해요.',
  like: '먼저 친구가 되어볼까요?',
  likeNote: '친구 신청을 보내고 상대가 수락하면 대화를 시작할 수 있어요',
  area: '부산광역시',
};

/**
 * Taken from the Korean set, so a key missing from the Japanese one fails to compile.
 */
export type SheetTexts = typeof ko;

const ja: SheetTexts = {
  ok: '見にいく',
  danger: '削除する',
  name: '日曜日は散歩するひと',
  short: 'どうしますか？',
  long: '近くで趣味の合う友達を探してみましょう。一日に一度、新しいおすすめが届きます。',
  like: 'いいねを送ってみませんか？',
  likeNote: 'お相手とマッチすると、トークを始められます',
  area: '大阪',
};

export const sheetTexts: Record<Language, SheetTexts> = { ko, ja };
