import type { TextKey } from '@/core/i18n';

type SignUpReview = { author: string; textKey: TextKey };

export const signUpReviews: readonly SignUpReview[] = [
  { author: 'ゆ**', textKey: '톨반에서 나와 딱 맞는 사람을 만났어요.t' },
  { author: 'た*', textKey: '톨반 덕분에 첫 만남부터 대화가 잘 통했어요.t' },
  { author: 'み**', textKey: '톨반에서 만난 사람과 곧 1주년이에요.t' },
];
