import type { Language } from '@/core/api/records/common';

import type { PersonalityTest, TestResult } from './types';

const titles: Record<string, Record<Language, string>> = {
  LCRO: { ko: '다정한 안내자', ja: 'やさしい案内人' },
  LCRE: { ko: '따뜻한 현실 연애가', ja: 'あたたかい現実派' },
  LCPO: { ko: '설레는 기획자', ja: 'ときめきプランナー' },
  LCPE: { ko: '뜨거운 직진파', ja: '情熱のストレート派' },
  LARO: { ko: '여유로운 리더', ja: '余裕のあるリーダー' },
  LARE: { ko: '믿음직한 동반자', ja: '頼れるパートナー' },
  LAPO: { ko: '자유로운 모험가', ja: '自由な冒険家' },
  LAPE: { ko: '직진하는 로맨티스트', ja: 'まっすぐロマンチスト' },
  FCRO: { ko: '느긋한 단짝', ja: 'のんびり相棒' },
  FCRE: { ko: '포근한 집순이 연애가', ja: 'ほっこりインドア派' },
  FCPO: { ko: '호기심 많은 낭만가', ja: '好奇心ロマン派' },
  FCPE: { ko: '감성 가득 애정파', ja: '感性あふれる甘えん坊' },
  FARO: { ko: '조용한 응원가', ja: '静かな応援団' },
  FARE: { ko: '담백한 의리파', ja: 'さっぱり義理堅い派' },
  FAPO: { ko: '즉흥 여행가', ja: '気まぐれトラベラー' },
  FAPE: { ko: '은근한 불꽃', ja: '秘めた炎' },
};

/** Each letter's part of the description. */
const sides: Record<string, Record<Language, string>> = {
  L: {
    ko: '데이트 코스도 첫 고백도 먼저 움직이는 편이에요.',
    ja: 'デートの行き先も告白も、自分から動くタイプです。',
  },
  F: {
    ko: '상대의 속도에 맞춰 걸을 때 마음이 가장 편해요.',
    ja: '相手のペースに合わせて歩くと、いちばん落ち着くタイプです。',
  },
  C: {
    ko: '좋아하면 곁에 꼭 붙어 있고 싶어 하고,',
    ja: '好きになると、ぴったりそばにいたくなり、',
  },
  A: {
    ko: '좋아해도 서로의 시간을 넉넉히 남겨 두고,',
    ja: '好きになっても、おたがいの時間を大切にし、',
  },
  R: {
    ko: '화려한 이벤트보다 평범한 하루를 잘 보내는 걸 사랑이라고 믿어요.',
    ja: '派手なイベントより、ふつうの一日を楽しく過ごすことが愛だと信じています。',
  },
  P: {
    ko: '오래 만나도 처음처럼 두근거리는 순간을 만들어 내요.',
    ja: '長く付き合っても、はじめのようなときめきをつくり出します。',
  },
  O: {
    ko: '다투더라도 맛있는 걸 먹고 나면 금세 웃어요.',
    ja: 'けんかをしても、おいしいものを食べればすぐ笑顔に戻ります。',
  },
  E: {
    ko: '작은 약속도 잊지 않아서, 시간이 지날수록 믿음이 깊어져요.',
    ja: '小さな約束も忘れないので、時間がたつほど信頼が深まります。',
  },
};

const opposites: Record<string, string> = { L: 'F', F: 'L', R: 'P', P: 'R' };
const swap = (code: string, ...places: number[]) =>
  [...code]
    .map((letter, place) => (places.includes(place) ? (opposites[letter] ?? letter) : letter))
    .join('');

const describe = (code: string, language: Language) =>
  [...code].map((letter) => sides[letter]?.[language]).join(language === 'ko' ? ' ' : '');

const results = Object.entries(titles).map(([code, { ko, ja }]): TestResult => ({
  name: code,
  code,
  best: swap(code, 0, 2),
  ko: { title: ko, description: describe(code, 'ko') },
  ja: { title: ja, description: describe(code, 'ja') },
}));

export const loveTest: PersonalityTest = {
  category: 'love',
  shippedIn: ['ja'],
  ids: { ko: { test: 15, firstResult: 600 }, ja: { test: 34, firstResult: 49 } },
  results,
  getChemistry: ({ name }, partner, language) => ({
    good: `${partner[language].title} ${partner.name}`,
    soso: `${swap(name, 0)},${swap(name, 2)}`,
    bad: '',
  }),
};
